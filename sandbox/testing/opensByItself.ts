import { vi } from 'vitest';
import { sleep } from '@/lib/sleep';

const LOOKS = 12;
const LOOK_MS = 500;
/** In which the code for it loads. */
const MOMENT_MS = 50;

/**
 * Stops the clock by which `device/turns.ts` looks who may open next; to be called before anybody waits there. From then on it
 * goes on in `opensByItself` and `vi.waitFor` alone.
 */
export const holdLooks = () => vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });

/** Whether something opens within some seconds of that clock. */
export async function opensByItself(isOpen: () => boolean): Promise<boolean> {
  for (let look = 0; look < LOOKS && !isOpen(); look += 1) {
    vi.advanceTimersByTime(LOOK_MS);
    await sleep(MOMENT_MS);
  }
  return isOpen();
}
