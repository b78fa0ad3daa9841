import { latestOnly } from '@/lib/latestOnly';
import { trackVisit } from './historyEntries';

/** Gives what to ask later. */
type Watch = () => () => boolean;

let windowNow: Watch = () => () => true;

/** Whoever draws windows tells how to find out whether the one that is on top now has stayed open. */
export function setDialogTracker(watch: Watch): void {
  windowNow = watch;
}

/**
 * What was pressed begins only while the page, drawer or dialog that it was pressed in is still there. Whoever leaves before
 * the change has gone out has changed their mind, and hears no more of it. Once it has gone out, it goes on and is told
 * wherever they are. So everything that asks before it changes something calls this at the press, and asks right before it
 * sends the change:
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
