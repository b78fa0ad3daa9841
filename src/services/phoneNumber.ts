import { failureKind, serverMessage, toResult } from './AppError';
import { fetchUms } from './fetchers';
import type { UserInfo } from './records';
import { settle } from './settle';
import { makeStale } from './sharedData';

const post = (path: string, body?: object) => fetchUms(path, { method: 'POST', body: JSON.stringify(body) });

/**
 * Has a code texted to a phone number, dial code and digits in one. False when nobody knows whether it went out: it may come,
 * and needs a place to be entered.
 */
export async function sendPhoneCode(cellphone: string, whatsappPermission = false): Promise<boolean> {
  const [failure] = await toResult(post('/sendCellphoneVerificationCode', { cellphone, whatsappPermission }));
  if (failure && failureKind(failure) !== 'unanswered') throw failure;
  return !failure;
}

/** The service texts nobody whose e-mail address it can't be sure of. */
export const isEmailNotVerified = (failure: unknown): boolean =>
  serverMessage(Object(failure).data ?? failure) === 'USER_EMAIL_NOT_VERIFIED_YET';

export const resendVerificationEmail = (): Promise<unknown> => post('/resendVerificationEmail');

/** Whether the user's record has a number: for whoever got no answer to a code. */
export async function isPhoneConfirmed(cellphone: string): Promise<boolean> {
  return (await fetchUms<UserInfo>('/getUserInfo')).cellphone === cellphone;
}

/** Sends back the code that came to the phone. From then on the number belongs to the user's record. */
export async function confirmPhone(cellphone: string, code: string): Promise<void> {
  await settle(post('/checkCellphoneVerificationCode', { cellphone, code }), () =>
    isPhoneConfirmed(cellphone),
  );
  makeStale('/getUserInfo');
}
