import { translate } from '@/i18n/Translate';
import { inCents, Money, type MoneyLike } from '@/lib/Money';
import { withTimeout } from '@/lib/withTimeout';
import { isError } from '@/services/AppError';
import { financialClient, umsClient } from '@/services/clients';
import type { WalletBalance } from '@/services/records';
import { ModalStore } from '@/stores/ModalStore';
import { PayoutAccountStore } from '@/stores/money/PayoutAccountStore';
import { MIN_LATAM_PAYOUT, minPayout } from '@/stores/money/payoutLimits';
import { isPayoutPending } from '@/stores/money/WalletActivity';
import { WalletStore } from '@/stores/money/WalletStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { runDeletion } from './runDeletion';

export interface CodeRequest {
  /** Where the code was sent; undefined when the response was lost. */
  pinProvider?: 'email' | 'phone';
}

const CODE_MODAL = 'deleteAccountValidationModal';

/** First step of deleting the account. */
export const showDeleteAccountDialog = () =>
  ModalStore.setDialog('DeleteAccountModal', { onPress: checkBalance });

/** In closed markets, any balance can be withdrawn. */
function canBeWithdrawn(amount: MoneyLike): boolean {
  const { isInAClosedMarketCountry, isLatam } = UserStore;
  const minimum = isLatam ? MIN_LATAM_PAYOUT : minPayout(PayoutAccountStore.feeDetails);
  return isInAClosedMarketCountry || inCents(amount) >= minimum;
}

/**
 * Checks for pending payouts and a remaining balance before the code is requested. The service decides
 * whether the account can be deleted.
 */
async function checkBalance(): Promise<void> {
  const dialog = ModalStore.opened('dialog');
  const [payouts, balance] = await Promise.all([
    WalletStore.findPayouts(),
    financialClient.get<WalletBalance | null>('/wallet/getWalletBalance'),
    withTimeout(PayoutAccountStore.getFeeDetails()),
  ]);
  // Closing the dialog cancels the deletion.
  if (!dialog.isOpen()) return;
  if (payouts?.some(({ status }) => isPayoutPending(status))) {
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

/**
 * Requests the code that confirms the deletion. Accounts without a verified address or number are deleted
 * immediately.
 */
export async function askForDeleteAccount(): Promise<void> {
  const dialog = ModalStore.opened(ModalStore.isPending(CODE_MODAL) ? CODE_MODAL : 'dialog');
  const response = await runDeletion(
    umsClient.post<{ status: string }>('user/delete/askVerificationForDelete', {}),
    ({ status }) => status === 'DELETING',
    'DeleteAccountModal.code',
    // The code may have been sent although the response was lost, so the dialog opens anyway.
    { status: 'UNKNOWN' },
  );
  if (!response || !dialog.isOpen()) return;
  ModalStore.idle('dialog');
  const openCodeModal = (request: CodeRequest) => ModalStore.pending(CODE_MODAL, undefined, { ...request });
  if (response.status === 'UNKNOWN') {
    openCodeModal({});
    return;
  }
  const { email, cellphone } = UserStore.user;
  const isMailed = response.status === 'VERIFICATION_SENT_EMAIL';
  const message = isMailed
    ? translate('Success.DeleteAccountModal.VERIFICATION_SENT_EMAIL', { email: email ?? '' })
    : translate('Success.DeleteAccountModal.VERIFICATION_SENT_SMS', { phone: cellphone ?? '' });
  ToastStore.success(message, undefined, undefined, '');
  openCodeModal({ pinProvider: isMailed ? 'email' : 'phone' });
}

export async function verifyAndDeleteUser(verificationCode: string): Promise<void> {
  const { id, userId } = UserStore.user;
  await runDeletion(
    umsClient.post('user/delete/verifyAndDeleteUser', { userId: userId ?? id, verificationCode }),
    () => true,
    'DeleteAccountModal.delete',
  );
}

/** Offered to features: deletes the account without a code. */
export async function deleteAccount(): Promise<void> {
  await runDeletion(umsClient.delete('delete'), () => true, 'DeleteAccountModal.delete');
}
