import { biometricLogin } from '@/device/biometricLogin';
import { lastUser } from '@/device/lastUser';
import { registeredFlag } from '@/device/registeredFlag';
import { urlPath } from '@/lib/urls';
import { type ErrorValue, failureKind, isError } from '@/services/AppError';
import { retentionClient, umsClient } from '@/services/clients';
import { reasonsOf } from '@/services/failureText';
import { AppShellStore } from '@/stores/AppShellStore';
import { ignoreExpiryDuring } from '@/stores/auth/signOut';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';

/** Removes the data with which the device greets the user and logs them in by PIN or fingerprint. */
async function clearDeviceData(userId: number): Promise<void> {
  const removals = await Promise.allSettled([
    registeredFlag.remove(),
    biometricLogin.forget(String(userId)),
    lastUser.forget(),
  ]);
  for (const removal of removals) {
    if (removal.status === 'rejected')
      console.error("The user's data could not be removed from the device", removal.reason);
  }
}

/** Whether the account has been deleted; undefined when it's unknown. */
async function isAccountDeleted(userId: number): Promise<boolean | undefined> {
  const record = await umsClient.get('getUserInfo');
  if (!isError(record)) return false;
  if (failureKind(record) !== 'unauthorised') return undefined;
  // Expired sessions are refused too, so this also checks an endpoint that works without a session.
  const path = urlPath`/referral_promo/isReferrerIdValid/${userId}`;
  const isUser = await retentionClient.get<boolean>(path, null);
  return isError(isUser) ? undefined : isUser === false;
}

async function signOutDeletedUser(userId: number): Promise<void> {
  await clearDeviceData(userId);
  await AppShellStore.clearStorage();
  // Shows the message although the sign-out drops all others.
  ToastStore.showWhileMuted(() => ToastStore.success('DeleteAccountModal.delete'));
}

/**
 * Whether the account may have been deleted although the request failed. When the browser repeats a request
 * after a connection error, the second one is unauthorised.
 */
const mayBeDeleted = (failure: ErrorValue): boolean =>
  ['unanswered', 'unauthorised'].includes(failureKind(failure));

/**
 * Whether the account is only kept for its money, such as a refund that isn't decided. The service's reasons
 * for that have messages that call the user a member or owner of a group, which isn't always true.
 */
const isMoneyOnItsWay = (failure: ErrorValue): boolean =>
  reasonsOf(failure).some(
    (reason) =>
      (reason === 'BLOCKED_AMOUNT_POSITIVE' && UserStore.user.postJoined === 0) ||
      (reason === 'CREDIT_BLOCKED_AMOUNT_POSITIVE' && UserStore.user.postCreated === 0),
  );

/**
 * Runs a request that may delete the account. If the account was deleted, signs the user out and resolves to
 * undefined, even if the response was lost. Otherwise resolves to the response, or to undefined after showing
 * an error.
 *
 * `failureText` is the key of that error's text within "Error". `fallback` is the result if the response was
 * lost but the account still exists.
 */
export async function runDeletion<ResponseBody>(
  request: Promise<ResponseBody | ErrorValue>,
  hasDeleted: (response: ResponseBody) => boolean,
  failureText: string,
  fallback?: ResponseBody,
): Promise<ResponseBody | undefined> {
  const userId = UserStore.user.id ?? 0;
  const [response, isDeleted] = await ignoreExpiryDuring(async () => {
    const result = await request;
    const isDone = isError(result)
      ? mayBeDeleted(result) && (await isAccountDeleted(userId))
      : hasDeleted(result);
    if (isDone) await signOutDeletedUser(userId);
    return [result, isDone] as const;
  });
  if (isDeleted) return undefined;
  if (!isError(response)) return response;
  if (fallback && isDeleted === false && failureKind(response) === 'unanswered') return fallback;
  if (isDeleted === undefined) ToastStore.error('DeleteAccountModal.unknown');
  else if (failureKind(response) === 'unauthorised') void AppShellStore.endExpiredSession();
  else if (isMoneyOnItsWay(response)) ToastStore.error('DeleteAccountModal.MONEY_ON_ITS_WAY');
  else ToastStore.failure(response, failureText);
  return undefined;
}
