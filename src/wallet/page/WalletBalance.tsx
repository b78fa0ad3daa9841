import { observer } from 'mobx-react-lite';
import { useOnServiceBack } from '@/kit/hooks/useOnServiceBack';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { Skeleton } from '@/kit/page/Skeleton';
import { isBeingSent } from '@/services/pendingTransactions/PendingTransaction';
import { PendingTransactions } from '@/services/pendingTransactions/PendingTransactions';
import { ModalStore } from '@/stores/ModalStore';
import { PayoutAccountStore } from '@/stores/money/PayoutAccountStore';
import { WalletStore } from '@/stores/money/WalletStore';
import { UserStore } from '@/stores/UserStore';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { PendingPayoutStatus } from '@/ui/messages/PendingPayoutStatus';
import { Price } from '@/ui/text/Price';
import { Text } from '@/ui/text/Text';
import { LateNotice } from './LateNotice';
import { obstacleToWithdrawal, withdraw } from './withdraw';
import './WalletBalance.css';

/** Total and available balance, with the button to withdraw. */
export const WalletBalance = observer(function WalletBalance({ onRetry }: { onRetry: () => void }) {
  const { status, totalBalance, availableBalance } = WalletStore;
  const hasFailed = status.balance === 'ERROR';
  const isOutdated = hasFailed && totalBalance !== undefined;
  // Refreshes an outdated balance as soon as the service responds again.
  useOnServiceBack(undefined, isOutdated ? onRetry : undefined);
  if (hasFailed && !isOutdated) return <ConnectionError onPress={onRetry} />;
  const obstacle = obstacleToWithdrawal();
  const payouts = PendingTransactions.inProgress('payout');
  return (
    <section className="WalletBalance" data-framed={UserStore.isInAClosedMarketCountry || undefined}>
      <LateNotice name="refused document">
        {/* In a closed market, no page accepts another document. */}
        {PayoutAccountStore.isDocumentRejected && !UserStore.isInAClosedMarketCountry && (
          <Text id="AccountWallet.updatedPolicy" color="red" />
        )}
      </LateNotice>
      <span className="WalletBalance--amount">
        <Text id="AccountWallet.available" />
        <b>{totalBalance ? <Price value={totalBalance} /> : <Skeleton width={120} />}</b>
      </span>
      <span className="WalletBalance--amount">
        <Text id="AccountWallet.withdrawable" />
        <b>{availableBalance ? <Price value={availableBalance} color="green" /> : <Skeleton width={90} />}</b>
      </span>
      {isOutdated && <Text id="AccountWallet.old" />}
      {payouts.map((payout) => (
        <PendingPayoutStatus key={payout.id} {...payout} />
      ))}
      {!payouts.some(isBeingSent) && (
        <Button
          title="AccountWallet.buttonWithdraw"
          color="red"
          fullWidth
          disabled={!availableBalance || obstacle !== undefined}
          onPress={withdraw}
          onPressDisabled={() => availableBalance && obstacle?.()}
        />
      )}
      <TextButton id="AccountWallet.how" onPress={() => ModalStore.pending('howWallet')} />
    </section>
  );
});
