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
 * Polls until the service has set up the new account, which takes a few seconds. After ten attempts the
 * account counts as complete, since the user has entered everything. Returns an error when the request fails.
 */
export async function isRegistrationCompleted(token?: string): Promise<true | ErrorValue> {
  const response = await retryWhileFalse(() => umsClient.get('user/isRegistrationCompleted', token));
  return isError(response) ? response : true;
}

/** Whether another tab, or an earlier request whose response was lost, has completed the registration. */
const isAlreadyCompleted = (failure: unknown): boolean =>
  serverMessage(failure)?.trim() === 'Complete registration already done!';

/** Details that an account may lack. Null for those that the service already has. */
export interface MissingInfo {
  birthday?: string | null;
  country?: string | null;
  state?: string | null;
  city?: string | null;
  promoCode?: string | null;
}

/** Completes the user's account and opens the app. Resolves to false when the promo code is invalid. */
export async function registerMissingInfo(info: MissingInfo): Promise<boolean | ErrorValue> {
  const { birthday = null, country = null, state = null, city = null, promoCode } = info;
  const isCurrent = latestOnly().start();
  const body = { country3: country, state, city, birthday, promoCode: promoCode?.trim() || null };
  const response = await confirmChange(
    umsClient.post('user/completeRegistration', body),
    async (failure) => isAlreadyCompleted(failure) || umsClient.get('user/isRegistrationCompleted'),
  );
  if (isError(response)) return response;
  // Undefined if the check after an error has found the registration complete.
  if (response !== undefined) {
    if (!response) return false;
    const completion = await withTimeout(isRegistrationCompleted());
    if (isError(completion)) return completion;
  }
  if (!isCurrent()) return true;

  finishedSignUp.note(session.token);
  NavigationStore.unblock();
  // No screen has this route, so the user is redirected as after a sign-in.
  NavigationStore.stack('/trigger-redirect');
  await UserStore.init();
  if (isCurrent() && TrackingStore.hasReferral) void openPromoModal();
  return true;
}
