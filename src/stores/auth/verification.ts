import { pageStorage } from '@/device/pageStorage';
import { failureKind, isError, toResult } from '@/services/AppError';
import { financialClient, umsClient } from '@/services/clients';
import { openCodeText, openMailText } from '@/services/failureText';
import {
  confirmPhone,
  isEmailNotVerified,
  nationalDigits,
  sendPhoneCode,
  sendVerificationEmail,
} from '@/services/phoneNumber';
import type { UserInfo } from '@/services/records';
import { session } from '@/services/session';
import { settle } from '@/services/settle';
import { makeStale } from '@/services/sharedData';
import { ModalStore } from '../ModalStore';
import { ToastStore } from '../ToastStore';
import { UserStore } from '../UserStore';

export const PHONE_CODE_LENGTH = 4;
export const IBAN_CODE_LENGTH = 5;

/** Tells the dialog that waits for the confirmation, which a signed-in user may have open in another window. */
const VERIFIED_KEY = 'VerifyEmail';

/** Sends the mail with the link once more, and says so. */
export async function resendVerificationEmail(): Promise<boolean> {
  const [failure, isSent] = await toResult(sendVerificationEmail());
  if (failure) return ToastStore.error('VerifyEmailModal.resend');
  return isSent ? ToastStore.success('VerifyEmailModal.resend') : ToastStore.warn(openMailText());
}

/** Confirms an e-mail address with the secret part of the link that was sent there. */
export async function verifyEmail(email: string, verificationToken: string): Promise<boolean> {
  const body = { email, verificationToken };
  // A link may work once, and that was before the connection broke.
  const send = (token?: null) =>
    settle(umsClient.post('user/verifyEmail', body, token), async () => {
      const user = session.token && (await umsClient.get<UserInfo>('getUserInfo'));
      return user && !isError(user) && user.email === email && user.verified;
    });
  let reply = await send();
  // The link speaks for itself: a session that has run out doesn't make it worse.
  if (failureKind(reply) === 'unauthorised') reply = await send(null);
  if (!isError(reply) && session.token) {
    pageStorage.set(VERIFIED_KEY, 'true');
    makeStale('/getUserInfo');
  }
  return !isError(reply);
}

/** Whether some address was confirmed in this browser: nobody knows whose. */
export const isEmailVerifiedHere = (): boolean => Boolean(pageStorage.get(VERIFIED_KEY));

/** The next account in this browser has its own address to confirm. */
export function forgetVerifiedEmail(): void {
  pageStorage.remove(VERIFIED_KEY);
}

function takePhone(number: string): true {
  UserStore.set('user.cellphone', number);
  return ToastStore.success('VerifyPhoneModal.verifyCode');
}

/** Has a code sent to a phone number, unless that is the user's already. */
export async function verifyPhone(
  prefix: string,
  typed: string,
  whatsappPermission: boolean,
): Promise<{ success?: boolean; mailNotVerified?: true; isConfirmed?: true }> {
  const number = nationalDigits(typed);
  const [failure, code] = await toResult(sendPhoneCode(prefix + number, whatsappPermission));
  if (isEmailNotVerified(failure)) {
    ToastStore.error('VerifyPhoneModal.emailNotVerified');
    return { mailNotVerified: true };
  }
  if (failure) return { success: ToastStore.failure(failure, 'VerifyPhoneModal.verify') };
  if (code === 'confirmed') return { success: takePhone(number), isConfirmed: true };
  return { success: code === 'sent' || ToastStore.warn(openCodeText()) };
}

/** Sends back the code that came to the phone. From then on the number belongs to the user's record. */
export async function verifyPhoneCode(prefix: string, typed: string, code: string): Promise<boolean> {
  if (code.length < PHONE_CODE_LENGTH) return false;
  const number = nationalDigits(typed);
  const [failure] = await toResult(confirmPhone(prefix + number, code));
  return failure ? ToastStore.failure(failure, 'VerifyPhoneModal.verifyCode') : takePhone(number);
}

/** The end of the number of the account that payouts go to; empty without one, undefined while nobody says. */
async function findLast4(): Promise<string | undefined> {
  const account = await financialClient.get<{ last4?: string } | null>('getBankAccount');
  return isError(account) ? undefined : (account?.last4 ?? '');
}

/** Confirms the bank account whose number ends so, with the code that the user was sent. */
export async function verifyIbanCode(code: string, last4?: string): Promise<boolean> {
  if (code.length < IBAN_CODE_LENGTH) return false;
  const modal = ModalStore.opened('verifyIban');
  const before = await findLast4();
  const asText = { 'Content-Type': 'text/plain' };
  const reply = await settle(
    financialClient.post('v2/validateSaveBankAccount', code, undefined, asText),
    // Of an account that looks like the one before, nobody can tell whether it was taken over.
    async () =>
      before !== undefined && before !== last4 && last4 !== undefined && (await findLast4()) === last4,
  );
  if (isError(reply)) return ToastStore.failure(reply, 'VerifyIBANModal.verifyCode');
  makeStale('/financialStatus');
  modal.success();
  return ToastStore.success('VerifyIBANModal.verifyCode');
}
