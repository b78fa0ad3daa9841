import { blockOptionalPrompts } from '@/device/promptQueue';
import { firstScreen } from '@/lib/firstScreen';
import { withTimeout } from '@/lib/withTimeout';
import { session, userOf } from '@/services/session';

type Start = () => unknown;

let starts: readonly Start[] = [];
let tell: () => void;
const areKnown = new Promise<void>((resolve) => {
  tell = resolve;
});

/** The app tells once what its features load when a user starts. */
export function setUserStarts(given: readonly Start[]): void {
  starts = given;
  tell();
}

/** To be called when a user has come in. A feature that fails keeps no other from loading. */
export async function startFeatures(): Promise<void> {
  const user = userOf(session.token);
  // Who signs in may be quicker than the code of the features.
  await areKnown;
  // What they have to tell, such as a friend's welcome, comes before what can wait.
  const endHold = blockOptionalPrompts();
  await firstScreen.whenReady();
  const isThere = userOf(session.token) === user;
  const loading = isThere ? starts.map((start) => Promise.resolve().then(start).catch(console.warn)) : [];
  await withTimeout(Promise.all(loading));
  endHold();
}
