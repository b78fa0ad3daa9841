import { toResult } from '@/services/AppError';
import { unknownCodeText } from '@/services/failureText';
import { confirmPhone, isEmailNotVerified, nationalDigits, sendPhoneCode } from '@/services/phoneNumber';
import { ToastStore } from '../ToastStore';
import { UserStore } from '../UserStore';
import { AuthStore } from './AuthStore';

export const PHONE_CODE_LENGTH = 4;

function takePhone(number: string): true {
  UserStore.set('user.cellphone', number);
  return ToastStore.success('VerifyPhoneModal.verifyCode');
}

/**
 * Has a code sent to a phone number, and gives what comes next: the code, or first the e-mail address. Nothing is left to do
 * where the number is "confirmed" already, and undefined says that it failed.
 */
export async function verifyPhone(): Promise<'code' | 'email' | 'confirmed' | undefined> {
  const { cellphonePrefix, cellphone, denyWhatsapp } = AuthStore;
  const number = nationalDigits(cellphone);
  const [failure, code] = await toResult(sendPhoneCode(cellphonePrefix + number, !denyWhatsapp));
  if (isEmailNotVerified(failure)) {
    ToastStore.error('VerifyPhoneModal.emailNotVerified');
    return 'email';
  }
  if (failure) {
    ToastStore.failure(failure, 'VerifyPhoneModal.verify');
    return undefined;
  }
  if (code === 'open') ToastStore.warn(unknownCodeText());
  if (code !== 'confirmed') return 'code';
  takePhone(number);
  return 'confirmed';
}

/** Sends back the code that came to the phone. From then on the number belongs to the user's record. */
export async function verifyPhoneCode(): Promise<boolean> {
  const { cellphonePrefix, cellphone, cellphoneCode } = AuthStore;
  if (cellphoneCode.length < PHONE_CODE_LENGTH) return false;
  const number = nationalDigits(cellphone);
  const [failure] = await toResult(confirmPhone(cellphonePrefix + number, cellphoneCode));
  return failure ? ToastStore.failure(failure, 'VerifyPhoneModal.verifyCode') : takePhone(number);
}
