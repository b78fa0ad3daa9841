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

interface VerifyIbanParams {
  /** Not the callback of the modal, which would be dropped if another one opens meanwhile. */
  onVerified?: () => unknown;
}

/** Last digits of the payout account: empty without an account, undefined when the request fails. */
async function findLast4(): Promise<string | undefined> {
  const account = await financialClient.get<{ last4?: string } | null>('getBankAccount');
  return isError(account) ? undefined : (account?.last4 ?? '');
}

/** Verifies the bank account in `AuthStore.ibanToken` with the code that the user received. */
export async function verifyIbanCode(): Promise<boolean> {
  const { ibanCode: code, ibanToken } = AuthStore;
  const { last4 } = ibanToken ? { ...ibanToken.bank_account } : {};
  if (code.length < IBAN_CODE_LENGTH) return false;
  const isPresent = trackPresence();
  const modal = ModalStore.opened('verifyIban');
  const { onVerified }: VerifyIbanParams = ModalStore.params.verifyIban;
  const previousLast4 = await withTimeout(findLast4());
  if (!isPresent()) return false;
  // If the response is lost, changed last digits show that the new account was saved.
  const canCompare = previousLast4 !== undefined && last4 !== undefined && previousLast4 !== last4;
  const textHeaders = { 'Content-Type': 'text/plain' };
  const response = await confirmChange(
    financialClient.post('v2/validateSaveBankAccount', code, undefined, textHeaders),
    async () => {
      const currentLast4 = canCompare ? await findLast4() : undefined;
      return currentLast4 === undefined ? undefined : currentLast4 === last4;
    },
  );
  if (isError(response)) return ToastStore.failure(response, 'VerifyIBANModal.verifyCode');
  invalidate('/financialStatus', 'fetchUserVerificationData');
  if (modal.isOpen()) {
    modal.success();
    onVerified?.();
  }
  return ToastStore.success('VerifyIBANModal.verifyCode');
}
