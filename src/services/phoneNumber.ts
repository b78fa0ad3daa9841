import { failureKind, serverMessage, toResult } from './AppError';
import { confirmChange } from './confirmChange';
import { reasonsOf } from './failureText';
import { fetchUms } from './fetchers';
import type { UserInfo } from './records';
import { invalidate } from './sharedCache';

const post = (path: string, body?: object) => fetchUms(path, { method: 'POST', body: JSON.stringify(body) });

/** What follows the dial code. The 0 that people put before it at home is no part of the number. */
export const nationalDigits = (typed: string): string => typed.replace(/\D/g, '').replace(/^0+(?=\d)/, '');

/**
 * Has a code texted to a phone number, dial code and digits in one. The code is "open" when nobody knows whether it went out:
 * it may come, and needs a place to be entered. None is needed once the number is "confirmed", as in another tab.
 */
export async function sendPhoneCode(
  cellphone: string,
  whatsappPermission = false,
): Promise<'sent' | 'open' | 'confirmed'> {
  const [failure] = await toResult(post('/sendCellphoneVerificationCode', { cellphone, whatsappPermission }));
  if (!failure) return 'sent';
  if (failureKind(failure) === 'unanswered') return 'open';
  const isTaken = reasonsOf(failure).includes('alreadyVerified');
  if (!isTaken || !(await isPhoneConfirmed(cellphone).catch(console.warn))) throw failure;
  invalidate('/getUserInfo');
  return 'confirmed';
}

/** The service texts nobody whose e-mail address it can't be sure of. */
export const isEmailNotVerified = (failure: unknown): boolean =>
  serverMessage(Object(failure).data ?? failure) === 'USER_EMAIL_NOT_VERIFIED_YET';

/** Sends the mail with the link once more. It is "open", too, when nobody knows whether it went out. */
export async function sendVerificationEmail(): Promise<'sent' | 'open'> {
  const [failure] = await toResult(post('/resendVerificationEmail'));
  if (failure && failureKind(failure) !== 'unanswered') throw failure;
  return failure ? 'open' : 'sent';
}

/** Whether the user's record has a number: for whoever got no answer to a code. */
async function isPhoneConfirmed(cellphone: string): Promise<boolean> {
  return (await fetchUms<UserInfo>('/getUserInfo')).cellphone === cellphone;
}

/** Sends back the code that came to the phone. From then on the number belongs to the user's record. */
export async function confirmPhone(cellphone: string, code: string): Promise<void> {
  await confirmChange(post('/checkCellphoneVerificationCode', { cellphone, code }), () =>
    isPhoneConfirmed(cellphone),
  );
  invalidate('/getUserInfo');
}
