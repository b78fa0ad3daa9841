import { vi } from 'vitest';
import { sleep } from '@/lib/sleep';

const CHECKS = 12;
const CHECK_MS = 500;
/** Time to load the code of the dialog. */
const LOADING_MS = 50;

/**
 * Stops the timer that opens queued dialogs. Call it before a dialog is queued. Afterwards, only
 * `promptOpens` and `vi.waitFor` advance the timer.
 */
export const useFakeIntervals = () => vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });

/** Returns whether a dialog opens within six simulated seconds. */
export async function promptOpens(isOpen: () => boolean): Promise<boolean> {
  for (let check = 0; check < CHECKS && !isOpen(); check += 1) {
    vi.advanceTimersByTime(CHECK_MS);
    await sleep(LOADING_MS);
  }
  return isOpen();
}
