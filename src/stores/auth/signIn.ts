import { runInAction } from 'mobx';
import { isNative } from '@/device/platform';
import { visitedFlag } from '@/device/visitedFlag';
import { type AuthPayload, session } from '@/services/session';
import { userStorage } from '@/services/userStorage';
import { AuthStatus } from '../AppEnums';
import { ToastStore } from '../ToastStore';
import { TrackingStore } from '../TrackingStore';
import { UserRecord } from '../user/UserRecord';
import { UserStart } from '../user/UserStart';
import { AuthStore } from './AuthStore';
import { sessionTurns } from './signOut';

/** Takes the token over and keeps it for the next start. From here on the progress bar shows. */
async function open({ token }: AuthPayload): Promise<void> {
  runInAction(() => {
    AuthStore.set('status', AuthStatus.PENDING);
    UserRecord.setPending();
    AuthStore.set('token', token);
  });
  userStorage.keepOwn();
  // Only a hint for the next visit: a full device must not keep anybody out.
  await visitedFlag.store().catch(console.warn);
  // Who keeps nothing has the session for this visit. Nor may an older one be found at the next.
  await AuthStore.toStorage().catch((failure) => {
    console.warn('The session lasts as long as the page', failure);
    // A browser is often told to keep nothing; on a phone it comes as a surprise.
    if (isNative()) ToastStore.error('Auth.sessionNotKept');
    return session.forget().catch(console.warn);
  });
  AuthStore.set('status', AuthStatus.SUCCESS);
}

/** Members pay by card: the code that looks whether one is missing comes with the user's screens. */
async function checkCard(): Promise<void> {
  const { UserNotices } = await import('../user/UserNotices');
  await UserNotices.checkIsJoinerAndHasNotCard();
}

/** Signs in and loads the user. Gives false when the session ended before that was done. */
export async function signIn(payload: AuthPayload, keepTracking: boolean): Promise<boolean> {
  await sessionTurns.add(() => open(payload));
  await UserStart.init();
  if (session.token !== payload.token) return false;
  // The first screen doesn't wait for it.
  checkCard().catch(console.warn);
  if (!keepTracking) await TrackingStore.clearStorage();
  return true;
}
