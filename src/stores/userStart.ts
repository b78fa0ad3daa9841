import { firstScreen } from '@/lib/firstScreen';
import { session, userOf } from '@/services/session';

type Start = () => unknown;

let starts: readonly Start[] = [];

/** The app tells once what its features load when a user starts. */
export function setUserStarts(given: readonly Start[]): void {
  starts = given;
}

/** To be called when a user has come in. A feature that fails keeps no other from loading. */
export async function startFeatures(): Promise<void> {
  const user = userOf(session.token);
  await firstScreen.whenItStands();
  if (userOf(session.token) !== user) return;
  for (const start of starts) Promise.resolve().then(start).catch(console.warn);
}
