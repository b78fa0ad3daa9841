import { translate } from '@/i18n/Translate';
import { Money, type MoneyLike } from '@/lib/Money';
import { isError } from '@/services/AppError';
import { financialClient, umsClient } from '@/services/clients';
import type { UserInfo, WalletBalance } from '@/services/records';
import { ModalStore } from '@/stores/ModalStore';
import type { ModalName } from '@/stores/modalNames';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { endAccount } from './endAccount';

/** Where the code goes that shows who wants to leave. */
export type PinProvider = 'email' | 'phone';

const CODE_MODAL = 'deleteAccountValidationModal';
/** Each of them may ask for a code. */
const askers: ModalName[] = ['dialog', CODE_MODAL];

/** Has a code sent that confirms the deletion. Who can't get one has no account from then on. */
export async function askForDeleteAccount(): Promise<void> {
  const dialog = ModalStore.opened('dialog');
  const asker = askers.map(ModalStore.opened).find((one) => one.isThere());
  const reply = await endAccount(
    umsClient.post<{ status: string }>('user/delete/askVerificationForDelete', {}),
    ({ status }) => status === 'DELETING',
    'DeleteAccountModal.code',
  );
  // Whoever has closed the dialog has changed their mind.
  if (!reply || (asker && !asker.isThere())) return;
  dialog.idle();
  const { email, cellphone } = UserStore.user;
  const isMailed = reply.status === 'VERIFICATION_SENT_EMAIL';
  const told = isMailed
    ? translate('Success.DeleteAccountModal.VERIFICATION_SENT_EMAIL', { email: email ?? '' })
    : translate('Success.DeleteAccountModal.VERIFICATION_SENT_SMS', { phone: cellphone ?? '' });
  ToastStore.success(told, undefined, undefined, '');
  const pinProvider: PinProvider = isMailed ? 'email' : 'phone';
  ModalStore.pending(CODE_MODAL, undefined, { pinProvider });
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

/** Deletes it without a code. */
export async function deleteAccount(): Promise<void> {
  await endAccount(umsClient.delete('delete'), () => true, 'DeleteAccountModal.delete');
}

function showDeleteAccountWithMoneyDialog(balance: MoneyLike) {
  ModalStore.setDialog('DeleteAccountModalWithMoney', {
    inject: { title: false, description: [Money.toString(balance)] },
    onPress: askForDeleteAccount,
  });
}

/** Who is in a group can't leave yet, and shouldn't first hear of a fee for it. Without an answer the service says it later. */
async function findTie(): Promise<'IS_ADMIN' | 'IS_JOINER' | undefined> {
  const record = await umsClient.get<UserInfo>('getUserInfo');
  if (isError(record)) return undefined;
  if (record.postCreated) return 'IS_ADMIN';
  return record.postJoined ? 'IS_JOINER' : undefined;
}

/** Nobody's money goes without a word: what the wallet holds is asked anew, and without an answer nothing happens. */
async function checkWallet(): Promise<void> {
  const dialog = ModalStore.opened('dialog');
  const [reply, tie] = await Promise.all([
    financialClient.get<WalletBalance>('/wallet/getWalletBalance'),
    findTie(),
  ]);
  if (!dialog.isThere()) return;
  if (isError(reply)) {
    ToastStore.failure(reply, 'DeleteAccountModal.balance');
  } else if (!reply.availableBalance?.value) {
    await askForDeleteAccount();
  } else if (tie) {
    dialog.idle();
    ToastStore.error(`Server.${tie}`);
  } else {
    showDeleteAccountWithMoneyDialog(reply.availableBalance);
  }
}

/** Where people begin who want to leave. */
export const showDeleteAccountDialog = () =>
  ModalStore.setDialog('DeleteAccountModal', { onPress: checkWallet });
