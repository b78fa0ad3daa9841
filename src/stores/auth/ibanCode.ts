import { trackPresence } from '@/device/trackPresence';
import { withTimeout } from '@/lib/withTimeout';
import { isError } from '@/services/AppError';
import { financialClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { invalidate } from '@/services/sharedCache';
import { ModalStore } from '../ModalStore';
import { ToastStore } from '../ToastStore';
import { AuthStore } from './AuthStore';

export const IBAN_CODE_LENGTH = 5;

/** The end of the number of the account that payouts go to; empty without one, undefined while nobody says. */
async function findLast4(): Promise<string | undefined> {
  const account = await financialClient.get<{ last4?: string } | null>('getBankAccount');
  return isError(account) ? undefined : (account?.last4 ?? '');
}

/** Confirms the bank account that the form is about, with the code that the user was sent. */
export async function verifyIbanCode(): Promise<boolean> {
  const { ibanCode: code, ibanToken } = AuthStore;
  const { last4 } = ibanToken ? { ...ibanToken.bank_account } : {};
  if (code.length < IBAN_CODE_LENGTH) return false;
  const isWanted = trackPresence();
  const modal = ModalStore.opened('verifyIban');
  const before = await withTimeout(findLast4());
  if (!isWanted()) return false;
  // Of an account that looks like the one before, nobody can tell whether it was taken over.
  const canTell = before !== undefined && last4 !== undefined && before !== last4;
  const asText = { 'Content-Type': 'text/plain' };
  const reply = await confirmChange(
    financialClient.post('v2/validateSaveBankAccount', code, undefined, asText),
    async () => {
      const now = canTell ? await findLast4() : undefined;
      return now === undefined ? undefined : now === last4;
    },
  );
  if (isError(reply)) return ToastStore.failure(reply, 'VerifyIBANModal.verifyCode');
  invalidate('/financialStatus');
  modal.success();
  return ToastStore.success('VerifyIBANModal.verifyCode');
}
