import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { PayoutAccountStore } from '@/stores/money/PayoutAccountStore';
import { WalletStore } from '@/stores/money/WalletStore';
import { Screen } from '@/ui/page/Screen';

/** Loads only what is missing or has failed. */
const load = () =>
  Promise.all([
    WalletStore.status.balance !== 'SUCCESS' && WalletStore.getBalance(),
    PayoutAccountStore.status !== 'SUCCESS' && PayoutAccountStore.get(),
  ]);

/** Redirects to the wallet, the migration or the verification, depending on the user's account. */
const WithdrawGate = observer(function WithdrawGate() {
  useEffect(() => void load(), []);

  const { status, mustMigrate } = PayoutAccountStore;
  const { balance } = WalletStore.status;
  if (balance === 'SUCCESS' && !WalletStore.hasMoney) return <RouterRedirect to="/account/wallet" />;
  if (balance !== 'SUCCESS' || status !== 'SUCCESS') {
    const hasFailed = balance === 'ERROR' || status === 'ERROR' || undefined;
    return <Screen isLoading failure={hasFailed} onRetry={load} />;
  }
  return <RouterRedirect to={mustMigrate ? '/migration' : '/payout/verification'} />;
});

export default WithdrawGate;
