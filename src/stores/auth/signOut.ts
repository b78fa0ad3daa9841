import { runInAction } from 'mobx';
import { JsonStorage } from '@/device/jsonStorage';
import { STORED_USER } from '@/device/storedUser';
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

/** Signing in and signing out write the same places: they take turns. */
export const sessionTurns = new JobQueue();

let running: Promise<void> | undefined;

/** Whoever deletes the account is at work on it. */
let isParting = false;

/**
 * For what ends the session at the service, too: requests that are refused meanwhile say nothing, as `job` says what has
 * happened.
 */
export async function part<Result>(job: () => Promise<Result>): Promise<Result> {
  isParting = true;
  return job().finally(() => {
    isParting = false;
  });
}

async function leave(): Promise<void> {
  // In one step, so that no screen sees some stores emptied and others not.
  runInAction(() => {
    resetSignedInStores();
    ToastStore.mute();
    NavigationStore.root('boot');
  });
  // A campaign that nobody has reported yet is, with the next sign-in.
  void TrackingStore.fromStorage();
  AuthClient.signOut();
  const removals = await Promise.allSettled([
    JsonStorage.remove(STORED_USER),
    session.forget(),
    session.hasSignedOut && NavigationStore.startOver(),
  ]);
  for (const removal of removals) {
    if (removal.status === 'rejected') console.error('A part of the session stays stored', removal.reason);
  }
  // Said here and not read back: a record that couldn't be removed must not sign the user in again.
  AuthStore.set('status', AuthStatus.ERROR);
}

/** Ends at the guest screens, whatever fails on the way. */
function endSession(): Promise<void> {
  running ??= sessionTurns.add(leave).finally(() => {
    running = undefined;
  });
  return running;
}

/** Forgets the user on this device. */
export async function signOut(): Promise<void> {
  session.hasSignedOut = true;
  redirectTarget.forget();
  await endSession();
  userStorage.clear();
}

/** Signs out a user whose session has expired and says so, once however many notice it. What they have typed stays. */
export async function endExpiredSession(resume: () => void): Promise<void> {
  if (running || isParting || AuthStore.status === AuthStatus.ERROR) return running;
  LandingStore.interrupt();
  await endSession();
  runInAction(resume);
  // Not before: the sign-out takes every message off the screen.
  ToastStore.showWhileMuted(() => ToastStore.error('Auth.expiredToken'));
}
