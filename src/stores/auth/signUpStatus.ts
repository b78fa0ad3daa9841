import { isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { session } from '@/services/session';

/** Whether the account has everything that a sign-up asks for; a failed check counts as no. */
export async function getSignUpStatus(): Promise<boolean> {
  const reply = await umsClient.get('user/isRegistrationCompleted', session.token);
  return !isError(reply) && Boolean(reply);
}
