import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { PagerList } from '@/kit/lists/PagerList';
import { PayoutAccountStore } from '@/stores/PayoutAccountStore';
import { type WalletHistoryFilter, WalletStore } from '@/stores/WalletStore';
import { Dropdown } from '@/ui/fields/Dropdown';
import { Input } from '@/ui/fields/Input';
import { NotFound } from '@/ui/lists/NotFound';
import { Screen } from '@/ui/page/Screen';
import { withRouteCallback } from '@/ui/page/withRouteCallback';
import { Text } from '@/ui/text/Text';
import { PaymentHistoryItem } from './PaymentHistoryItem';
import './PaymentHistory.css';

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

const PaymentHistoryTabs = observer(function PaymentHistoryTabs() {
  const { params } = WalletStore;
  const tabs = tabsByType[params.type];
  if (!tabs) return null;
  return (
    <div className="PaymentHistory--tabs">
      {tabs.map(({ key, subType, status }) => (
        <button
          key={key}
          type="button"
          aria-pressed={subType ? params.subType === subType : params.status === status}
          onClick={() => void WalletStore.update(subType, status)}
        >
          <Text id={`PaymentHistoryTab.PAYMENT.${key}`} />
        </button>
      ))}
    </div>
  );
});

const update = () => void WalletStore.update();

/** Every movement of the user's money, the newest first. */
const PaymentHistory = observer(function PaymentHistory() {
  useEffect(() => {
    void WalletStore.history.getFirstPage();
    // Withdrawals say why they have cost something.
    if (!PayoutAccountStore.feeDetails) void PayoutAccountStore.get();
  }, []);

  return (
    <Screen>
      <div className="PaymentHistory--filters">
        <Dropdown
          title="PaymentHistoryItem.PAYMENT"
          store={WalletStore}
          entry="params.type"
          data={WalletStore.types}
          callback={update}
        />
        <Input
          type="date"
          half
          title="PaymentHistory.from"
          store={WalletStore}
          entry="interval.from"
          callback={update}
        />
        <Input
          type="date"
          half
          title="PaymentHistory.to"
          store={WalletStore}
          entry="interval.to"
          callback={update}
        />
      </div>
      <PaymentHistoryTabs />
      <PagerList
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
