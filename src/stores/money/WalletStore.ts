import dayjs from 'dayjs';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { Option } from '@/i18n/optionLists';
import { withQuery } from '@/lib/address';
import { BaseStore, createInstance, createStore, type LoadStatus } from '@/lib/BaseStore';
import { knownCurrency, Money, type MoneyLike } from '@/lib/Money';
import { withTimeout } from '@/lib/withTimeout';
import { type ErrorValue, isError } from '@/services/AppError';
import { financialClient, umsClient } from '@/services/clients';
import { Pager } from '@/services/Pager';
import type { WalletBalance } from '@/services/records';
import { cacheForHooks, sharedCache } from '@/services/sharedCache';
import { ModalStore } from '../ModalStore';
import { UserStore } from '../UserStore';
import type { WalletActivity } from './WalletActivity';

const refundStatuses = ['REFUND_PENDING', 'REFUND_DECLINED', 'REFUNDED'] as const;
type RefundStatus = (typeof refundStatuses)[number];

/** What the history can be narrowed to. ALL and NONE stand for everything. */
export interface WalletHistoryFilter {
  type: 'ALL' | 'PAYMENT' | 'PAYOUT' | 'PROMO' | 'REFUND';
  subType: 'RECEIVED' | 'SENT' | 'NONE';
  status: 'ACTIVE' | RefundStatus | 'NONE';
}

const noFilter: WalletHistoryFilter = { type: 'ALL', subType: 'NONE', status: 'NONE' };

/** Without an end it runs up to the moment at which it is asked for. */
const allTime = (): { from: Date; to?: Date | undefined } => ({
  from: dayjs().subtract(10, 'year').toDate(),
});

const unless = <Value extends string>(none: Value, value: Value) => (value === none ? undefined : value);

/** The user's money: what is there, how it moved, and what sharing has saved. */
export const WalletStore = createStore(
  class WalletStore extends BaseStore {
    balance!: Partial<Record<'available' | 'blockedCredit' | 'total', MoneyLike>>;
    history!: Pager<WalletActivity>;
    interval!: ReturnType<typeof allTime>;
    params!: WalletHistoryFilter;
    savings!: { currency: string; value: number };
    /** Where the user lives, for a transfer from a country that the app has left. */
    latam!: { country: string };
    status!: { balance: LoadStatus };
    /** The credit is blocked; undefined while nobody knows. */
    hasUserFrozenFunds: boolean | undefined;

    override factory() {
      this.balance = {};
      this.resetHistory();
      this.savings = { currency: '', value: 0 };
      this.latam = { country: '' };
      this.status = { balance: 'PENDING' };
      this.hasUserFrozenFunds = undefined;
    }

    resetHistory() {
      this.history = createInstance(Pager<WalletActivity>, () => this.getHistory());
      this.interval = allTime();
      this.params = { ...noFilter };
    }

    getBalance(): Promise<boolean | undefined> {
      const answer = financialClient.get<WalletBalance | null>('/wallet/getWalletBalance');
      return this.trackRequest('status.balance', answer, (balance) => {
        cacheForHooks('/wallet/getWalletBalance', balance ?? {}, this.getBalance);
        const { availableBalance, blockedCreditBalance, totalBalance } = balance ?? {};
        const none = Money.zero(knownCurrency(totalBalance?.currency ?? availableBalance?.currency));
        this.balance = {
          available: availableBalance ?? none,
          blockedCredit: blockedCreditBalance ?? none,
          total: totalBalance ?? none,
        };
      });
    }

    getHasUserFrozenFunds(): Promise<boolean | undefined> {
      return this.trackRequest(
        'frozen funds',
        financialClient.get<boolean>('/hasUserFrozenFunds'),
        (areFrozen) => {
          this.hasUserFrozenFunds = areFrozen;
        },
      );
    }

    getSavings(): Promise<boolean | undefined> {
      return this.trackRequest(
        'savings',
        financialClient.get<typeof this.savings | null>('getSavings'),
        (savings) => {
          this.savings = savings ?? { currency: '', value: 0 };
          cacheForHooks('/getSavings', this.savings, this.getSavings);
        },
      );
    }

    getHistory(): Promise<Record<string, WalletActivity> | ErrorValue> {
      return this.findMovements(this.params, this.interval, this.history.current);
    }

    /** What a request to get a payment back has come to; "NONE" where there is no request. Undefined when nobody says. */
    async findRefundStatus(walletActivityId: number): Promise<RefundStatus | 'NONE' | undefined> {
      const lists = await Promise.all(
        refundStatuses.map((status) => this.findMovements({ ...noFilter, type: 'REFUND', status })),
      );
      const isIn = (list: (typeof lists)[number]) =>
        !isError(list) && Object.values(list).some((one) => one.walletActivityId === walletActivityId);
      return refundStatuses[lists.findIndex(isIn)] ?? (lists.some(isError) ? undefined : 'NONE');
    }

    /** One of the latest payments of shares. Undefined when it isn't among them, or nobody says. */
    async findPayment(walletActivityId: number): Promise<WalletActivity | undefined> {
      return (await this.findShares())?.find((one) => one.walletActivityId === walletActivityId);
    }

    /** The latest payments of shares, the newest first. Undefined when nobody says. */
    findShares(): Promise<WalletActivity[] | undefined> {
      return this.findLatest({ type: 'PAYMENT', subType: 'SENT' });
    }

    /** The latest payouts, whichever device they began on. Undefined when nobody says. */
    findPayouts(): Promise<WalletActivity[] | undefined> {
      return this.findLatest({ type: 'PAYOUT' });
    }

    private async findLatest(filter: Partial<WalletHistoryFilter>): Promise<WalletActivity[] | undefined> {
      const latest = await this.findMovements({ ...noFilter, ...filter });
      return isError(latest) ? undefined : Object.values(latest);
    }

    private findMovements(
      { type, subType, status }: WalletHistoryFilter,
      { from, to }: typeof this.interval = allTime(),
      page = 0,
    ): Promise<Record<string, WalletActivity> | ErrorValue> {
      const path = withQuery('wallet/getWalletHistory', {
        type: unless('ALL', type === 'REFUND' ? 'PAYMENT' : type),
        subType: unless('NONE', subType),
        status: unless('NONE', status),
        fromDate: from.valueOf(),
        // The whole of the last day belongs to it.
        toDate: dayjs(to).add(1, 'day').valueOf(),
        page,
        direction: 'DESC',
        props: 'createdAt',
      });
      return financialClient.get(path);
    }

    /** Shows the history anew, narrowed within its type and period. Refunds are payments that somebody wants back. */
    update(
      subType: WalletHistoryFilter['subType'] = 'NONE',
      status: WalletHistoryFilter['status'] = this.params.type === 'REFUND' ? 'REFUND_PENDING' : 'NONE',
    ) {
      Object.assign(this.params, { subType, status });
      return this.history.getFirstPage();
    }

    /**
     * Before a refund the user leaves a phone number, where the service wants one. Without an answer it is asked for: the
     * request itself would be refused.
     */
    async onAskRefund(onNext: () => unknown): Promise<void> {
      const actions = ModalStore.opened('postMore');
      const isWanted =
        !UserStore.hasCellphone &&
        (await withTimeout(umsClient.get<boolean>('/canCollectCellphoneBeforeRefund')));
      if (!isWanted && isWanted !== undefined && !isError(isWanted)) {
        onNext();
        return;
      }
      actions.success();
      ModalStore.pending('verifyPhone', undefined, { isRefund: true, onNext });
    }

    get availableBalance(): MoneyLike | undefined {
      return this.balance.available;
    }
    /** Offered to features: what is there, and can't be withdrawn yet. */
    get blockedCreditBalance(): MoneyLike | undefined {
      return this.balance.blockedCredit;
    }
    get totalBalance(): MoneyLike | undefined {
      return this.balance.total;
    }
    get hasMoney(): boolean {
      return (this.balance.total?.value ?? 0) > 0;
    }

    /** What the history can be narrowed to, in the language on screen. */
    get types(): Option[] {
      return LanguageStore.options('walletTypes');
    }
  },
);

sharedCache.listen({
  drop(path) {
    if (path === '/wallet/getWalletHistory') WalletStore.history.markStale();
  },
});
