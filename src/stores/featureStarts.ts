import { blockOptionalPrompts } from '@/device/promptQueue';
import { firstScreen } from '@/lib/firstScreen';
import { withTimeout } from '@/lib/withTimeout';
import { session, userOf } from '@/services/session';

type Start = () => unknown;

let starts: readonly Start[] = [];
let markStartsSet: () => void;
const startsSet = new Promise<void>((resolve) => {
  markStartsSet = resolve;
});

/** Sets the functions that load the features' data after a sign-in. Called once. */
export function setUserStarts(newStarts: readonly Start[]): void {
  starts = newStarts;
  markStartsSet();
}

/** Runs the start functions of all features after a sign-in. One that fails doesn't stop the others. */
export async function startFeatures(): Promise<void> {
  const user = userOf(session.token);
  // The sign-in may finish before the features' code has loaded.
  await startsSet;
  // Prompts of the features, such as a friend's welcome, come before optional ones.
  const unblockPrompts = blockOptionalPrompts();
  await firstScreen.whenReady();
  const isSameUser = userOf(session.token) === user;
  const loading = isSameUser ? starts.map((start) => Promise.resolve().then(start).catch(console.warn)) : [];
  await withTimeout(Promise.all(loading));
  unblockPrompts();
}
