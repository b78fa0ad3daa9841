import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { CardStore } from '@/checkout/CardStore';
import { CardIcon } from '@/icons/CardIcon';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { ContactSkeletonRow } from '@/kit/lists/ContactSkeletonRow';
import { Skeletons } from '@/kit/lists/Skeletons';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { Skeleton } from '@/kit/page/Skeleton';
import { Slot } from '@/kit/page/Slot';
import { UserStore } from '@/stores/UserStore';
import { WalletStore } from '@/stores/WalletStore';
import { AppLink } from '@/ui/buttons/AppLink';
import { Screen } from '@/ui/page/Screen';
import { Price } from '@/ui/text/Price';
import { Text } from '@/ui/text/Text';
import { PaymentHistoryItem } from '../history/PaymentHistoryItem';
import './AccountWallet.css';

const NEWEST = 4;

const Balance = observer(function Balance() {
  const { status, totalBalance, availableBalance } = WalletStore;
  if (status.balance === 'ERROR') return <ConnectionError onPress={WalletStore.getBalance} />;
  return (
    <section className="AccountWallet--balance">
      <span>
        <Text id="AccountWallet.available" />
        <b>{totalBalance ? <Price value={totalBalance} /> : <Skeleton width={120} />}</b>
      </span>
      <span>
        <Text id="AccountWallet.withdrawable" />
        <b>{availableBalance ? <Price value={availableBalance} color="green" /> : <Skeleton width={90} />}</b>
      </span>
    </section>
  );
});

const Newest = observer(function Newest() {
  const { history } = WalletStore;
  if (history.isError) return <ConnectionError failure={history.failure} onPress={history.getFirstPage} />;
  if (history.length === 0)
    return history.isSuccess ? (
      <Text id="PaymentHistory.empty" />
    ) : (
      <Skeletons of={ContactSkeletonRow} count={NEWEST} />
    );
  const canClick = !UserStore.isForcedPayout;
  return history.data
    .slice(0, NEWEST)
    .map((movement) => (
      <PaymentHistoryItem key={movement.walletActivityId} movement={movement} canClick={canClick} />
    ));
});

/** The user's money: what is there, how it moved last, and the card that pays. */
const AccountWallet = observer(function AccountWallet() {
  useEffect(() => {
    void WalletStore.getBalance();
    void WalletStore.history.getFirstPage();
    void CardStore.get();
  }, []);

  const { last4 } = CardStore.card ?? {};
  return (
    <Screen>
      <div className="AccountWallet">
        <Balance />
        <section className="AccountWallet--section">
          <AppLink to="/payment-history">
            <h2>
              <Text id="AccountWallet.paymentsHistory" />
            </h2>
            <ChevronRightIcon />
          </AppLink>
          <Newest />
        </section>
        <Slot name="wallet" />
        <section className="AccountWallet--section">
          <AppLink to="/credit-card">
            <CardIcon />
            <h2>
              <Text id="AccountWallet.creditCard" inject={[last4 ? `**** ${last4}` : '']} />
            </h2>
            <ChevronRightIcon />
          </AppLink>
        </section>
      </div>
    </Screen>
  );
});

export default AccountWallet;
