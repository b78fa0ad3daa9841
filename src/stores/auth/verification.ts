import { pageStorage } from '@/device/pageStorage';
import { failureKind, isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import type { UserInfo } from '@/services/records';
import { session } from '@/services/session';
import { invalidate } from '@/services/sharedCache';

/** Read by the dialog that waits for the verification, which may be open in another tab. */
const VERIFIED_KEY = 'VerifyEmail';

/** Verifies an e-mail address with the secret from the link. Resolves to the error on failure. */
export async function verifyEmail(email: string, verificationToken: string): Promise<unknown> {
  const body = { email, verificationToken };
  // Links may be single-use, so a retry fails when only the first response was lost.
  const send = (token?: null) =>
    confirmChange(umsClient.post('user/verifyEmail', body, token), async () => {
      if (!session.token) return undefined;
      const user = await umsClient.get<UserInfo>('getUserInfo');
      return isError(user) ? user : user.email === email && Boolean(user.verified);
    });
  let reply = await send();
  // The link is valid without a session: retry without the expired token.
  if (failureKind(reply) === 'unauthorised') reply = await send(null);
  if (!isError(reply) && session.token) {
    pageStorage.set(VERIFIED_KEY, 'true');
    invalidate('/getUserInfo');
  }
  return reply;
}

/** Whether an address has been verified in this browser, no matter by which user. */
export const isEmailVerifiedHere = (): boolean => Boolean(pageStorage.get(VERIFIED_KEY));

/** Resets the flag, since the next user of this browser has to verify their own address. */
export function forgetVerifiedEmail(): void {
  pageStorage.remove(VERIFIED_KEY);
}
