import { isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import type { UserInfo } from '@/services/records';
import { session } from '@/services/session';
import { invalidate } from '@/services/sharedCache';
import { rememberVerifiedEmail } from './verifiedEmail';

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
  let response = await send();
  // The link is valid without a session: retry without the refused token.
  if (isError(response) && response.status === 401) response = await send(null);
  if (!isError(response) && session.token) {
    rememberVerifiedEmail();
    invalidate('/getUserInfo');
  }
  return response;
}
