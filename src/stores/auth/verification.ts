import { pageStorage } from '@/device/pageStorage';
import { failureKind, isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { session } from '@/services/session';

/** Tells the dialog that waits for the confirmation, which a signed-in user may have open in another window. */
const VERIFIED_KEY = 'VerifyEmail';

export async function resendVerificationEmail(): Promise<boolean> {
  return !isError(await umsClient.post('/resendVerificationEmail', {}));
}

/** Confirms an e-mail address with the secret part of the link that was sent there. */
export async function verifyEmail(email: string, verificationToken: string): Promise<boolean> {
  const body = { email, verificationToken };
  const send = (token?: null) => umsClient.post('user/verifyEmail', body, token);
  let reply = await send();
  // The link speaks for itself: a session that has run out doesn't make it worse.
  if (failureKind(reply) === 'unauthorised') reply = await send(null);
  if (!isError(reply) && session.token) pageStorage.set(VERIFIED_KEY, 'true');
  return !isError(reply);
}

/** The next account in this browser has its own address to confirm. */
export function forgetVerifiedEmail(): void {
  pageStorage.remove(VERIFIED_KEY);
}
