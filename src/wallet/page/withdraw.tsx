import { HourglassIcon } from '@/icons/HourglassIcon';
import { ShieldIcon } from '@/icons/ShieldIcon';
import { centsOrZero } from '@/lib/Money';
import { ModalStore } from '@/stores/ModalStore';
import { PayoutAccountStore } from '@/stores/money/PayoutAccountStore';
import { MIN_LATAM_PAYOUT, minPayout } from '@/stores/money/payoutLimits';
import { WalletStore } from '@/stores/money/WalletStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { closedCluster } from '../closedCluster';

const availableCents = () => centsOrZero(WalletStore.availableBalance);

/** Says how the user of a closed market gets the money. */
function explainClosedMarket() {
  const cluster = closedCluster();
  // The text for J is about a request that the user has sent. Without one, the money is sent as in A.
  const isRequested = cluster !== 'J' || UserStore.hasSentLatamRequest;
  return ToastStore.error(`WithdrawForm.disabled.${isRequested ? cluster : 'A'}`);
}

/** Returns a function that shows why the user can't withdraw, or undefined if nothing prevents it. */
export function obstacleToWithdrawal(): (() => unknown) | undefined {
  if (UserStore.isInAClosedMarketCountry) return explainClosedMarket;
  if (availableCents() < minPayout(PayoutAccountStore.feeDetails))
    return () => ToastStore.error('WithdrawForm.insufficentFunds');
  return undefined;
}

/** Opens the withdrawal, or a dialog that explains why there is nothing to withdraw. */
export function withdraw(): void {
  if (UserStore.isLatam && availableCents() < MIN_LATAM_PAYOUT) {
    ModalStore.setStandard('Latam.MinAmountModal', { image: <ShieldIcon color="primary" /> });
  } else if (UserStore.isLatam && UserStore.hasSentLatamRequest) {
    ModalStore.setStandard('Latam.ProcessingRequestModal', { image: <HourglassIcon color="primary" /> });
  } else if (UserStore.isLatam) {
    NavigationStore.stack('/withdraw/latam');
  } else if (WalletStore.hasMoney) {
    NavigationStore.stack('/withdraw');
  } else {
    ModalStore.setStandard('NoMoneyModal', { image: <HourglassIcon color="primary" /> });
  }
}
