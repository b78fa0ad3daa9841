import dayjs from 'dayjs';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { Option } from '@/i18n/optionLists';
import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import type { MoneyLike } from '@/lib/Money';
import { withQuery } from '@/lib/urls';
import { retentionClient } from '@/services/clients';
import { PromoTag } from '@/services/groups/PromoToken';
import { Pager } from '@/services/Pager';
import { sharedCache } from '@/services/sharedCache';
import { PromoTokenStatus } from './promoTokenStatus';

const ALL = 'all';

/** A promotion in the user's history. */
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
  /** If undefined, the period ends a day after the request. */
  toDate: Date | undefined;
  direction: 'ASC' | 'DESC';
  props: string;
  /** Null for all states. */
  status: PromoTokenStatus | null;
}

/** Pending promotions of all kinds. */
const defaultFilter = (): TokenFilter => ({
  promoTag: ALL,
  fromDate: dayjs().subtract(10, 'year').toDate(),
  toDate: undefined,
  direction: 'DESC',
  props: 'createdAt',
  status: PromoTokenStatus.REFERRAL.PENDING,
});

export const PromoTokenStore = createStore(
  class PromoTokenStore extends BaseStore {
    params!: TokenFilter;
    tokens!: Pager<PromoTokenEntry>;

    override factory() {
      this.resetTokenParameters();
      this.tokens = createInstance(Pager<PromoTokenEntry>, () => this.getUsersTokens());
    }

    resetTokenParameters() {
      this.params = defaultFilter();
    }

    getUsersTokens() {
      return retentionClient.get<PromoTokenEntry[] | null>(withQuery('getUserPromos', this.tokensParameters));
    }

    /** Selects the state "pending", or "in progress" for free months, which have their own states. */
    startWithOpen() {
      const { FREE_MONTHS, REFERRAL } = PromoTokenStatus;
      this.showStatus(
        this.params.promoTag === PromoTag.FREE_MONTHS ? FREE_MONTHS.PROGRESS : REFERRAL.PENDING,
      );
    }

    showStatus(status: PromoTokenStatus) {
      this.params.status = status === ALL ? null : status;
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
        promoTag: promoTag === ALL ? undefined : promoTag || undefined,
        fromDate: fromDate.valueOf(),
        // Includes the whole last day.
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
