import { runInAction } from 'mobx';
import { JsonStorage } from '@/device/jsonStorage';
import { STORED_USER_KEY } from '@/device/storedUser';
import { resetSignedInStores } from '@/lib/BaseStore';
import { JobQueue } from '@/lib/JobQueue';
import { session } from '@/services/session';
import { userStorage } from '@/services/userStorage';
import { AuthStatus } from '../AppEnums';
import { LandingStore } from '../LandingStore';
import { NavigationStore } from '../NavigationStore';
import { redirectTarget } from '../redirectTarget';
import { ToastStore } from '../ToastStore';
import { TrackingStore } from '../TrackingStore';
import { AuthClient } from './AuthClient';
import { AuthStore } from './AuthStore';

/** Signing in and signing out write the same storage keys, so they run one after another. */
export const sessionQueue = new JobQueue();

let runningSignOut: Promise<void> | undefined;

let isExpiryIgnored = false;

/**
 * Runs a request that also ends the session on the server, such as deleting the account. Meanwhile other
 * requests that fail with an expired session are ignored, since `job` shows its own message.
 */
export async function ignoreExpiryDuring<Result>(job: () => Promise<Result>): Promise<Result> {
  isExpiryIgnored = true;
  return job().finally(() => {
    isExpiryIgnored = false;
  });
}

async function clearSession(): Promise<void> {
  // In one step, so that no screen renders while only some stores are reset.
  runInAction(() => {
    resetSignedInStores();
    ToastStore.mute();
    NavigationStore.root('boot');
  });
  // Restores a campaign that hasn't been reported yet: the next sign-in reports it.
  void TrackingStore.fromStorage();
  AuthClient.signOut();
  const removals = await Promise.allSettled([
    JsonStorage.remove(STORED_USER_KEY),
    session.forget(),
    session.hasSignedOut && NavigationStore.resetHistory(),
  ]);
  for (const removal of removals) {
    if (removal.status === 'rejected') console.error('A part of the session stays stored', removal.reason);
  }
  // Set directly instead of read from storage: a session that couldn't be removed must not sign the user in
  // again.
  AuthStore.set('status', AuthStatus.ERROR);
}

/** Always ends at the guest screens, even when a removal fails. Concurrent callers share the promise. */
function endSession(): Promise<void> {
  runningSignOut ??= sessionQueue.add(clearSession).finally(() => {
    runningSignOut = undefined;
  });
  return runningSignOut;
}

export async function signOut(): Promise<void> {
  session.hasSignedOut = true;
  redirectTarget.forget();
  await endSession();
  userStorage.clear();
}

/**
 * Signs out a user whose session has expired, and shows a message once for concurrent callers. Saved drafts
 * are kept.
 */
export async function endExpiredSession(restoreState: () => void): Promise<void> {
  if (runningSignOut || isExpiryIgnored || AuthStore.status === AuthStatus.ERROR) return runningSignOut;
  LandingStore.onSessionExpired();
  await endSession();
  runInAction(restoreState);
  // After the sign-out, which hides all messages.
  ToastStore.showWhileMuted(() => ToastStore.error('Auth.expiredToken'));
}
