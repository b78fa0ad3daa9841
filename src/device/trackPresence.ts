import { latestOnly } from '@/lib/latestOnly';
import { trackVisit } from './historyEntries';

/** Returns a function that is true as long as the topmost dialog stays open. */
type Watch = () => () => boolean;

let windowNow: Watch = () => () => true;

/** Called once by the module that manages the dialogs. */
export function setDialogTracker(watch: Watch): void {
  windowNow = watch;
}

/**
 * Tracks whether the user stays on the page, drawer or dialog where they clicked. Users who leave before a
 * change is sent have changed their mind. Once it is sent, its result is shown wherever they are. So call
 * this at the click if other requests come first, and check the result right before sending the change:
 *
 *     const isWanted = trackPresence();
 *     const now = await read();
 *     if (!isWanted()) return;
 *     await send(now);
 */
export function trackPresence(): () => boolean {
  const conditions = [latestOnly().start(), trackVisit(), windowNow()];
  return () => conditions.every((holds) => holds());
}
