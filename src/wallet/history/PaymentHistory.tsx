import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { PagerList } from '@/kit/lists/PagerList';
import { loadWithRetry } from '@/services/onServiceBack';
import { PayoutAccountStore } from '@/stores/money/PayoutAccountStore';
import { type WalletHistoryFilter, WalletStore } from '@/stores/money/WalletStore';
import { HistoryFilter } from '@/ui/lists/HistoryFilter';
import { NotFound } from '@/ui/lists/NotFound';
import { Screen } from '@/ui/page/Screen';
import { withRouteCallback } from '@/ui/page/withRouteCallback';
import { PaymentHistoryItem } from './PaymentHistoryItem';

type Tab = { key: 'received' | 'sent' | 'refund_pending' | 'refund_declined' | 'refunded' } & Partial<
  Pick<WalletHistoryFilter, 'subType' | 'status'>
>;

const payments: Tab[] = [
  { key: 'received', subType: 'RECEIVED' },
  { key: 'sent', subType: 'SENT' },
];

const refunds: Tab[] = [
  { key: 'refund_pending', status: 'REFUND_PENDING' },
  { key: 'refund_declined', status: 'REFUND_DECLINED' },
  { key: 'refunded', status: 'REFUNDED' },
];

const tabsByType: Partial<Record<WalletHistoryFilter['type'], Tab[]>> = {
  PAYMENT: payments,
  PROMO: payments,
  REFUND: refunds,
};

/** The parts of the movements that are chosen, which may have none. */
const tabsNow = () => {
  const { params } = WalletStore;
  return (tabsByType[params.type] ?? []).map(({ key, subType, status }) => ({
    title: `PaymentHistoryTab.PAYMENT.${key}` as const,
    isChosen: subType ? params.subType === subType : params.status === status,
    onPress: () => void WalletStore.update(subType, status),
  }));
};

const update = () => void WalletStore.update();

/** Every movement of the user's money, the newest first. */
const PaymentHistory = observer(function PaymentHistory() {
  // Withdrawals say why they have cost something.
  useEffect(
    () => (PayoutAccountStore.feeDetails ? undefined : loadWithRetry(PayoutAccountStore.getFeeDetails)),
    [],
  );

  return (
    <Screen>
      <HistoryFilter
        store={WalletStore}
        title="PaymentHistoryItem.PAYMENT"
        kind="params.type"
        kinds={WalletStore.types}
        onKind={update}
        period={{ from: 'interval.from', to: 'interval.to' }}
        onPeriod={update}
        tabs={tabsNow()}
      />
      <PagerList
        isRefreshed
        pager={WalletStore.history}
        renderItem={({ item }) => <PaymentHistoryItem key={item.walletActivityId} movement={item} />}
        renderEmpty={() => <NotFound message="PaymentHistory.empty" />}
      />
    </Screen>
  );
});

/** The wallet's short history shows everything again. */
export default withRouteCallback(PaymentHistory, () => {
  WalletStore.resetHistory();
  update();
});
