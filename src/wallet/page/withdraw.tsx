import { HourglassIcon } from '@/icons/HourglassIcon';
import { ShieldIcon } from '@/icons/ShieldIcon';
import { centsOf } from '@/lib/Money';
import { ModalStore } from '@/stores/ModalStore';
import { PayoutAccountStore } from '@/stores/money/PayoutAccountStore';
import { LEAST_TO_LATAM, leastPayout } from '@/stores/money/payoutLimits';
import { WalletStore } from '@/stores/money/WalletStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { closedCluster } from '../closedCluster';

const availableCents = () => centsOf(WalletStore.availableBalance);

/** What keeps the user from withdrawing, as the way to say it; nothing when the way is free. */
export function obstacleToWithdrawal(): (() => unknown) | undefined {
  if (UserStore.isInAClosedMarketCountry)
    return () => ToastStore.error(`WithdrawForm.disabled.${closedCluster()}`);
  if (availableCents() < leastPayout(PayoutAccountStore.feeDetails))
    return () => ToastStore.error('WithdrawForm.insufficentFunds');
  return undefined;
}

/** Leads the user to the money, or says what it takes. */
export function withdraw(): void {
  if (UserStore.isLatam && availableCents() < LEAST_TO_LATAM) {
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
