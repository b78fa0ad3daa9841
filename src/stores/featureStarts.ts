import { firstScreen } from '@/lib/firstScreen';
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
  await Promise.all([areKnown, firstScreen.whenItStands()]);
  if (userOf(session.token) !== user) return;
  for (const start of starts) Promise.resolve().then(start).catch(console.warn);
}
