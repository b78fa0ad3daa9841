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
import { sessionQueue } from './signOut';

/** Starts the session and stores it for the next start. The pending status shows the progress bar. */
async function startSession({ token }: AuthPayload): Promise<void> {
  runInAction(() => {
    AuthStore.set('status', AuthStatus.PENDING);
    UserRecord.setPending();
    AuthStore.set('token', token);
  });
  userStorage.keepOwn();
  // The flag is only a hint for the next visit, so full storage must not prevent the sign-in.
  await visitedFlag.store().catch(console.warn);
  // If the session can't be stored, it lasts until the page is closed. Removes an older stored session, so
  // that it isn't restored.
  await AuthStore.toStorage().catch((failure) => {
    console.warn('The session could not be stored', failure);
    // Only phones show an error, as many browsers are set to store nothing.
    if (isNative()) ToastStore.error('Auth.sessionNotKept');
    return session.forget().catch(console.warn);
  });
  AuthStore.set('status', AuthStatus.SUCCESS);
}

/** Prompts members to save a card if they need one. Lazy-loaded, as only signed-in users need this code. */
async function checkCard(): Promise<void> {
  const { UserNotices } = await import('../user/UserNotices');
  await UserNotices.checkIsJoinerAndHasNotCard();
}

/** Signs in and loads the user. Resolves to false when the session has ended meanwhile. */
export async function signIn(payload: AuthPayload, keepTracking: boolean): Promise<boolean> {
  await sessionQueue.add(() => startSession(payload));
  await UserStart.init();
  if (session.token !== payload.token) return false;
  // Not awaited: the first screen doesn't need the result.
  checkCard().catch(console.warn);
  if (!keepTracking) await TrackingStore.clearStorage();
  return true;
}
