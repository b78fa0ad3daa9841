import { isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';

/** Whether the account has everything that a sign-up asks for; a failed check counts as no. */
export async function getSignUpStatus(): Promise<boolean> {
  const reply = await umsClient.get('user/isRegistrationCompleted');
  return !isError(reply) && Boolean(reply);
}
