import { latestOnly } from '@/lib/latestOnly';
import { ErrorValue, isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { settle } from '@/services/settle';
import { NavigationStore } from '@/stores/NavigationStore';
import { openPromoModal } from '@/stores/openPromoModal';
import { TrackingStore } from '@/stores/TrackingStore';
import { UserStore } from '@/stores/UserStore';
import { retryWhileFalse } from './retryWhileFalse';

/**
 * Waits until the service has set the new account up, which takes it a few seconds. Ends in a failure when it doesn't
 * answer, or says no until the end.
 */
export async function isRegistrationCompleted(token?: string): Promise<true | ErrorValue> {
  const reply = await retryWhileFalse(() => umsClient.get('user/isRegistrationCompleted', token));
  if (isError(reply)) return reply;
  return reply === 0 ? new ErrorValue({ code: 'REGISTRATION_NOT_COMPLETED' }) : true;
}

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
  const body = { country3: country, state, city, birthday, promoCode: promoCode || null };
  // It may have been done already: by an earlier press whose answer got lost, or in another window.
  const reply = await settle(umsClient.post('user/completeRegistration', body), () =>
    umsClient.get('user/isRegistrationCompleted'),
  );
  if (isError(reply)) return reply;
  if (reply !== undefined && !reply) return false;
  const completion = await isRegistrationCompleted();
  if (isError(completion)) return completion;
  if (!isCurrent()) return true;

  NavigationStore.unblock();
  // No screen has this address: the user goes on from there as after every sign-in.
  NavigationStore.stack('/trigger-redirect');
  await UserStore.init();
  if (isCurrent() && TrackingStore.hasReferral) void openPromoModal();
  return true;
}
