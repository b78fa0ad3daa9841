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

const paymentTabs: Tab[] = [
  { key: 'received', subType: 'RECEIVED' },
  { key: 'sent', subType: 'SENT' },
];

const refundTabs: Tab[] = [
  { key: 'refund_pending', status: 'REFUND_PENDING' },
  { key: 'refund_declined', status: 'REFUND_DECLINED' },
  { key: 'refunded', status: 'REFUNDED' },
];

const tabsByType: Partial<Record<WalletHistoryFilter['type'], Tab[]>> = {
  PAYMENT: paymentTabs,
  PROMO: paymentTabs,
  REFUND: refundTabs,
};

/** Tabs of the selected transaction type. Some types have none. */
const currentTabs = () => {
  const { params } = WalletStore;
  return (tabsByType[params.type] ?? []).map(({ key, subType, status }) => ({
    title: `PaymentHistoryTab.PAYMENT.${key}` as const,
    isChosen: subType ? params.subType === subType : params.status === status,
    onPress: () => void WalletStore.update(subType, status),
  }));
};

const reloadHistory = () => void WalletStore.update();

const PaymentHistory = observer(function PaymentHistory() {
  // The withdrawals' tooltips explain the fee.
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
        onKind={reloadHistory}
        period={{ from: 'interval.from', to: 'interval.to' }}
        onPeriod={reloadHistory}
        tabs={currentTabs()}
      />
      <PagerList
        isRefreshed
        pager={WalletStore.history}
        renderItem={({ item }) => <PaymentHistoryItem key={item.walletActivityId} activity={item} />}
        renderEmpty={() => <NotFound message="PaymentHistory.empty" />}
      />
    </Screen>
  );
});

/** Resets the filter on leaving, because the wallet page shows the latest entries of the same list. */
export default withRouteCallback(PaymentHistory, () => {
  WalletStore.resetHistory();
  reloadHistory();
});
