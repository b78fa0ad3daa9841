import { latestOnly } from '@/lib/latestOnly';
import { trackVisit } from './historyEntries';

/** Returns a function that checks whether the topmost dialog has stayed open. */
type Tracker = () => () => boolean;

let trackDialog: Tracker = () => () => true;

export function setDialogTracker(tracker: Tracker): void {
  trackDialog = tracker;
}

/**
 * Returns a function that checks whether the user is still on the page, drawer or dialog where they clicked.
 * Use it if a click sends other requests before a change. Users who have left in the meantime have changed
 * their mind, so don't send the change:
 *
 *     const isPresent = trackPresence();
 *     const now = await read();
 *     if (!isPresent()) return;
 *     await send(now);
 */
export function trackPresence(): () => boolean {
  const checks = [latestOnly().start(), trackVisit(), trackDialog()];
  return () => checks.every((check) => check());
}
