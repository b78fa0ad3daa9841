import { latestOnly } from '@/lib/latestOnly';
import { withTimeout } from '@/lib/withTimeout';
import { type ErrorValue, isError, serverMessage } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { session } from '@/services/session';
import { NavigationStore } from '@/stores/NavigationStore';
import { openPromoModal } from '@/stores/openPromoModal';
import { TrackingStore } from '@/stores/TrackingStore';
import { UserStore } from '@/stores/UserStore';
import { finishedSignUp } from '@/stores/user/finishedSignUp';
import { retryWhileFalse } from './retryWhileFalse';

/**
 * Waits while the service sets the new account up, which takes it a few seconds. Who has given everything goes on after ten
 * of them, whatever it says. Ends in a failure when it doesn't answer.
 */
export async function isRegistrationCompleted(token?: string): Promise<true | ErrorValue> {
  const reply = await retryWhileFalse(() => umsClient.get('user/isRegistrationCompleted', token));
  return isError(reply) ? reply : true;
}

/** An earlier press may have done it whose answer got lost, or another window. */
const isDoneAlready = (failure: unknown): boolean =>
  serverMessage(failure)?.trim() === 'Complete registration already done!';

/** What an account may still lack. Null stands for what the service knows already. */
export interface MissingInfo {
  /** As "YYYY-MM-DD". */
  birthday?: string | null;
  country?: string | null;
  state?: string | null;
  city?: string | null;
  promoCode?: string | null;
}

/** Completes the user's account and opens the app. False means that the promo code is not valid. */
export async function registerMissingInfo(info: MissingInfo): Promise<boolean | ErrorValue> {
  const { birthday = null, country = null, state = null, city = null, promoCode } = info;
  const isCurrent = latestOnly().start();
  const body = { country3: country, state, city, birthday, promoCode: promoCode?.trim() || null };
  const reply = await confirmChange(
    umsClient.post('user/completeRegistration', body),
    async (failure) => isDoneAlready(failure) || umsClient.get('user/isRegistrationCompleted'),
  );
  if (isError(reply)) return reply;
  if (reply !== undefined) {
    if (!reply) return false;
    const completion = await withTimeout(isRegistrationCompleted());
    if (isError(completion)) return completion;
  }
  if (!isCurrent()) return true;

  finishedSignUp.note(session.token);
  NavigationStore.unblock();
  // No screen has this address: the user goes on from there as after every sign-in.
  NavigationStore.stack('/trigger-redirect');
  await UserStore.init();
  if (isCurrent() && TrackingStore.hasReferral) void openPromoModal();
  return true;
}
