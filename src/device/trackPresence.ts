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
 * Users who leave before a change is sent have changed their mind; once it is sent, they see its result
 * wherever they are. So if a click starts other requests first, call this at the click, and check right
 * before sending the change:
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
