import { pageStorage } from '@/device/pageStorage';
import { failureKind, isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import type { UserInfo } from '@/services/records';
import { session } from '@/services/session';
import { invalidate } from '@/services/sharedCache';

/** Tells the dialog that waits for the confirmation, which a signed-in user may have open in another window. */
const VERIFIED_KEY = 'VerifyEmail';

/** Confirms an e-mail address with the secret part of the link that was sent there. Gives the failure, if it fails. */
export async function verifyEmail(email: string, verificationToken: string): Promise<unknown> {
  const body = { email, verificationToken };
  // A link may work once, and that was before the connection broke.
  const send = (token?: null) =>
    confirmChange(umsClient.post('user/verifyEmail', body, token), async () => {
      if (!session.token) return undefined;
      const user = await umsClient.get<UserInfo>('getUserInfo');
      return isError(user) ? user : user.email === email && Boolean(user.verified);
    });
  let reply = await send();
  // The link speaks for itself: a session that has run out doesn't make it worse.
  if (failureKind(reply) === 'unauthorised') reply = await send(null);
  if (!isError(reply) && session.token) {
    pageStorage.set(VERIFIED_KEY, 'true');
    invalidate('/getUserInfo');
  }
  return reply;
}

/** Whether some address was confirmed in this browser: nobody knows whose. */
export const isEmailVerifiedHere = (): boolean => Boolean(pageStorage.get(VERIFIED_KEY));

/** The next account in this browser has its own address to confirm. */
export function forgetVerifiedEmail(): void {
  pageStorage.remove(VERIFIED_KEY);
}
