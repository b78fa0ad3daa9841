import { translate } from '@/i18n/Translate';
import { Money } from '@/lib/Money';
import { isError } from '@/services/AppError';
import { financialClient, umsClient } from '@/services/clients';
import type { UserInfo, WalletBalance } from '@/services/records';
import { ModalStore, type Opening } from '@/stores/ModalStore';
import type { ModalName } from '@/stores/modalNames';
import { isPayoutOpen } from '@/stores/money/WalletActivity';
import { WalletStore } from '@/stores/money/WalletStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { endAccount } from './endAccount';

/** What the modal for the code is opened with. */
export interface CodeRequest {
  /** Where the code has gone; missing while nobody knows whether it has. */
  pinProvider?: 'email' | 'phone';
  /** What was agreed on: see `askToDelete`. */
  fee?: string;
}

const CODE_MODAL = 'deleteAccountValidationModal';
/** Each of them may ask for a code. */
const askers: ModalName[] = ['dialog', CODE_MODAL];

/** Who is in a group can't leave yet, and shouldn't first hear of a fee for it. Without an answer the service says it later. */
async function findTie(): Promise<'Server.IS_ADMIN' | 'Server.IS_JOINER' | undefined> {
  const record = await umsClient.get<UserInfo>('getUserInfo');
  if (isError(record)) return undefined;
  if (record.postCreated) return 'Server.IS_ADMIN';
  return record.postJoined ? 'Server.IS_JOINER' : undefined;
}

/** One after the other: a withdrawal that has come back is money again by the time that the balance is asked for. */
async function findMoney() {
  const payouts = await WalletStore.findPayouts();
  const balance = await financialClient.get<WalletBalance>('/wallet/getWalletBalance');
  return { payouts, balance };
}

/**
 * Looks at each press whether the account can still be deleted on the terms that were agreed on. Else says why not, or asks
 * anew. Nobody's money goes without a word: without an answer nothing happens.
 */
async function isStillAgreed(asker: Opening, fee: string): Promise<boolean> {
  const [{ payouts, balance }, tie] = await Promise.all([findMoney(), findTie()]);
  // Whoever has closed the dialog has changed their mind.
  if (!asker.isThere()) return false;
  if (isError(balance)) return ToastStore.failure(balance, 'DeleteAccountModal.balance');
  if (!payouts) return ToastStore.error('DeleteAccountModal.balance');
  const isMoneyOnItsWay = payouts.some(({ status }) => isPayoutOpen(status));
  const obstacle = isMoneyOnItsWay ? 'DeleteAccountModal.MONEY_ON_ITS_WAY' : tie;
  const { availableBalance } = balance;
  const feeNow = availableBalance?.value ? Money.toString(availableBalance) : '';
  if (!obstacle && feeNow === fee) return true;
  asker.idle();
  if (obstacle) return ToastStore.error(obstacle);
  // The first fee is no change of one that was read before.
  if (fee) ToastStore.info('DialogModal.changed');
  askToDelete(feeNow);
  return false;
}

/** `fee` is what the wallet still holds, in words, as it pays for the closing; empty where that is nothing. */
function askToDelete(fee: string) {
  const onPress = () => askForDeleteAccount(fee);
  if (fee) {
    ModalStore.setDialog('DeleteAccountModalWithMoney', {
      inject: { title: false, description: [fee] },
      onPress,
    });
  } else ModalStore.setDialog('DeleteAccountModal', { onPress });
}

/** Where people begin who want to leave. */
export const showDeleteAccountDialog = () => askToDelete('');

/** Has a code sent that confirms the deletion. Who can't get one has no account from then on. */
export async function askForDeleteAccount(fee: string): Promise<void> {
  const dialog = ModalStore.opened('dialog');
  const asker = ModalStore.opened(askers.find((name) => ModalStore.isPending(name)) ?? 'dialog');
  if (!(await isStillAgreed(asker, fee))) return;
  const reply = await endAccount(
    umsClient.post<{ status: string }>('user/delete/askVerificationForDelete', {}),
    ({ status }) => status === 'DELETING',
    'DeleteAccountModal.code',
    // The code may come all the same, and then needs a place to be entered.
    { status: 'UNKNOWN' },
  );
  if (!reply || !asker.isThere()) return;
  dialog.idle();
  const open = (request: CodeRequest) => ModalStore.pending(CODE_MODAL, undefined, { ...request, fee });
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
  const { fee = '' }: CodeRequest = ModalStore.params[CODE_MODAL];
  if (!(await isStillAgreed(ModalStore.opened(CODE_MODAL), fee))) return;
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
