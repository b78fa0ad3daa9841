import dayjs from 'dayjs';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { Option } from '@/i18n/optionLists';
import { withQuery } from '@/lib/address';
import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import type { MoneyLike } from '@/lib/Money';
import { retentionClient } from '@/services/clients';
import { PromoTag } from '@/services/groups/PromoToken';
import { Pager } from '@/services/Pager';
import { sharedCache } from '@/services/sharedCache';
import { PromoTokenStatus } from './promoTokenStatus';

const EVERYTHING = 'all';

/** What has become of a promotion that the user once got. */
export interface PromoTokenEntry {
  promoTag: string;
  amount?: MoneyLike | null;
  status: string;
  createdAt?: string | null;
  deletedAt?: string | null;
  updateAt?: string | null;
  referrerFullName?: string | null;
}

interface TokenFilter {
  promoTag: string | null;
  fromDate: Date;
  /** Without one it runs up to the moment at which it is asked for. */
  toDate: Date | undefined;
  direction: 'ASC' | 'DESC';
  props: string;
  /** Null for every state. */
  status: PromoTokenStatus | null;
}

/** What is still to come, whatever it is. */
const firstFilter = (): TokenFilter => ({
  promoTag: EVERYTHING,
  fromDate: dayjs().subtract(10, 'year').toDate(),
  toDate: undefined,
  direction: 'DESC',
  props: 'createdAt',
  status: PromoTokenStatus.REFERRAL.PENDING,
});

/** The user's promotions, past ones too. */
export const PromoTokenStore = createStore(
  class PromoTokenStore extends BaseStore {
    params!: TokenFilter;
    tokens!: Pager<PromoTokenEntry>;

    override factory() {
      this.resetTokenParameters();
      this.tokens = createInstance(Pager<PromoTokenEntry>, () => this.getUsersTokens());
    }

    resetTokenParameters() {
      this.params = firstFilter();
    }

    getUsersTokens() {
      return retentionClient.get<PromoTokenEntry[] | null>(withQuery('getUserPromos', this.tokensParameters));
    }

    /** Another promotion has other states: it begins with what is still to come. */
    startWithOpen() {
      const { FREE_MONTHS, REFERRAL } = PromoTokenStatus;
      this.showStatus(
        this.params.promoTag === PromoTag.FREE_MONTHS ? FREE_MONTHS.PROGRESS : REFERRAL.PENDING,
      );
    }

    showStatus(status: PromoTokenStatus) {
      this.params.status = status === EVERYTHING ? null : status;
      void this.tokens.getFirstPage();
    }

    get promoTags(): Option[] {
      return LanguageStore.options('promoTags');
    }

    get promoTokenStatus(): PromoTokenStatus[] {
      const { promoTag } = this.params;
      if (promoTag === null) return [];
      return Object.values(PromoTokenStatus[promoTag === PromoTag.FREE_MONTHS ? 'FREE_MONTHS' : 'REFERRAL']);
    }

    get tokensParameters() {
      const { promoTag, fromDate, toDate, status, direction, props } = this.params;
      return {
        promoTag: promoTag === EVERYTHING ? undefined : promoTag || undefined,
        fromDate: fromDate.valueOf(),
        // The whole of the last day belongs to it.
        toDate: dayjs(toDate).add(1, 'day').valueOf(),
        status: status?.toUpperCase(),
        page: this.tokens.current,
        direction,
        props,
      };
    }
  },
);

sharedCache.listen({
  drop(path) {
    if (path === '/getUserPromos') PromoTokenStore.tokens.markStale();
  },
});
