import { isError, serverMessage } from '@/services/AppError';
import { financialClient, umsClient } from '@/services/clients';
import type { UserInfo } from '@/services/records';
import { settle } from '@/services/settle';
import { makeStale } from '@/services/sharedData';
import { AuthStore } from '../AuthStore';
import { ModalStore } from '../ModalStore';
import { ToastStore } from '../ToastStore';
import { UserStore } from '../UserStore';

const PHONE_CODE_LENGTH = 4;
const IBAN_CODE_LENGTH = 5;

/** Has a code sent to the phone number that was typed. */
export async function verifyPhone(): Promise<{ success?: boolean; mailNotVerified?: true }> {
  const { cellphonePrefix, cellphone, denyWhatsapp } = AuthStore;
  const body = { cellphone: cellphonePrefix + cellphone, whatsappPermission: !denyWhatsapp };
  const reply = await umsClient.post('sendCellphoneVerificationCode', body);
  if (!isError(reply)) return { success: true };
  if (serverMessage(reply) === 'USER_EMAIL_NOT_VERIFIED_YET') {
    ToastStore.error('VerifyPhoneModal.emailNotVerified');
    return { mailNotVerified: true };
  }
  return { success: ToastStore.failure(reply, 'VerifyPhoneModal.verify') };
}

/** Sends back the code that came to the phone. From then on the number belongs to the user's record. */
export async function verifyPhoneCode(): Promise<boolean> {
  const { cellphonePrefix, cellphone: number, cellphoneCode: code } = AuthStore;
  if (code.length < PHONE_CODE_LENGTH) return false;
  const cellphone = cellphonePrefix + number;
  const reply = await settle(
    umsClient.post('checkCellphoneVerificationCode', { cellphone, code }),
    async () => {
      const user = await umsClient.get<UserInfo>('getUserInfo');
      return !isError(user) && user.cellphone === cellphone;
    },
  );
  if (isError(reply)) return ToastStore.failure(reply, 'VerifyPhoneModal.verifyCode');
  makeStale('/getUserInfo');
  UserStore.set('user.cellphone', number);
  return ToastStore.success('VerifyPhoneModal.verifyCode');
}

/** Confirms the bank account with the code that the user was sent. */
export async function verifyIbanCode(): Promise<boolean> {
  const { ibanCode: code } = AuthStore;
  if (code.length < IBAN_CODE_LENGTH) return false;
  const asText = { 'Content-Type': 'text/plain' };
  const reply = await financialClient.post('v2/validateSaveBankAccount', code, undefined, asText);
  if (isError(reply)) return ToastStore.failure(reply, 'VerifyIBANModal.verifyCode');
  ModalStore.success('verifyIban');
  return ToastStore.success('VerifyIBANModal.verifyCode');
}
