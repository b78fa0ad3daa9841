import { translate } from '@/i18n/Translate';
import { inCents, Money, type MoneyLike } from '@/lib/Money';
import { withTimeout } from '@/lib/withTimeout';
import { isError } from '@/services/AppError';
import { financialClient, umsClient } from '@/services/clients';
import type { WalletBalance } from '@/services/records';
import { ModalStore } from '@/stores/ModalStore';
import { PayoutAccountStore } from '@/stores/money/PayoutAccountStore';
import { LEAST_TO_LATAM, leastPayout } from '@/stores/money/payoutLimits';
import { isPayoutOpen } from '@/stores/money/WalletActivity';
import { WalletStore } from '@/stores/money/WalletStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { endAccount } from './endAccount';

/** What the modal for the code is opened with. */
export interface CodeRequest {
  /** Where the code has gone; missing while nobody knows whether it has. */
  pinProvider?: 'email' | 'phone';
}

const CODE_MODAL = 'deleteAccountValidationModal';

/** Where people begin who want to leave. */
export const showDeleteAccountDialog = () =>
  ModalStore.setDialog('DeleteAccountModal', { onPress: warnOfMoney });

/** Wallets of closed markets are paid out whole, however little they hold. */
function canBeWithdrawn(amount: MoneyLike): boolean {
  const { isInAClosedMarketCountry, isLatam } = UserStore;
  const least = isLatam ? LEAST_TO_LATAM : leastPayout(PayoutAccountStore.feeDetails);
  return isInAClosedMarketCountry || inCents(amount) >= least;
}

/** Nobody's money goes without a word. Whether somebody may leave is the service's to say. */
async function warnOfMoney(): Promise<void> {
  const dialog = ModalStore.opened('dialog');
  const [payouts, balance] = await Promise.all([
    WalletStore.findPayouts(),
    financialClient.get<WalletBalance | null>('/wallet/getWalletBalance'),
    withTimeout(PayoutAccountStore.getFeeDetails()),
  ]);
  // Whoever has closed the dialog has changed their mind.
  if (!dialog.isOpen()) return;
  if (payouts?.some(({ status }) => isPayoutOpen(status))) {
    ToastStore.error('DeleteAccountModal.MONEY_ON_ITS_WAY');
  } else if (!payouts || isError(balance)) {
    ToastStore.error('DeleteAccountModal.balance');
  } else if (balance?.availableBalance?.value) {
    ModalStore.setDialog('DeleteAccountModalWithMoney', {
      kind: canBeWithdrawn(balance.availableBalance) ? undefined : 'tooLittle',
      inject: { title: false, description: [Money.toString(balance.availableBalance)] },
      onPress: askForDeleteAccount,
    });
  } else await askForDeleteAccount();
}

/** Has a code sent that confirms the deletion. Who can't get one has no account from then on. */
export async function askForDeleteAccount(): Promise<void> {
  const asker = ModalStore.opened(ModalStore.isPending(CODE_MODAL) ? CODE_MODAL : 'dialog');
  const reply = await endAccount(
    umsClient.post<{ status: string }>('user/delete/askVerificationForDelete', {}),
    ({ status }) => status === 'DELETING',
    'DeleteAccountModal.code',
    // The code may come all the same, and then needs a place to be entered.
    { status: 'UNKNOWN' },
  );
  if (!reply || !asker.isOpen()) return;
  ModalStore.idle('dialog');
  const open = (request: CodeRequest) => ModalStore.pending(CODE_MODAL, undefined, { ...request });
  if (reply.status === 'UNKNOWN') {
    open({});
    return;
  }
  const { email, cellphone } = UserStore.user;
  const isMailed = reply.status === 'VERIFICATION_SENT_EMAIL';
  const told = isMailed
    ? translate('Success.DeleteAccountModal.VERIFICATION_SENT_EMAIL', { email: email ?? '' })
    : translate('Success.DeleteAccountModal.VERIFICATION_SENT_SMS', { phone: cellphone ?? '' });
  ToastStore.success(told, undefined, undefined, '');
  open({ pinProvider: isMailed ? 'email' : 'phone' });
}

/** Deletes the account of whoever knows the code. */
export async function verifyAndDeleteUser(verificationCode: string): Promise<void> {
  const { id, userId } = UserStore.user;
  await endAccount(
    umsClient.post('user/delete/verifyAndDeleteUser', { userId: userId ?? id, verificationCode }),
    () => true,
    'DeleteAccountModal.delete',
  );
}

/** Offered to features: deletes it without a code. */
export async function deleteAccount(): Promise<void> {
  await endAccount(umsClient.delete('delete'), () => true, 'DeleteAccountModal.delete');
}
