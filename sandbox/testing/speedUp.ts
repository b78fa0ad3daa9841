import { vi } from 'vitest';

const { setInterval } = globalThis;

/**
 * Lets the pauses and time limits of the app pass so many times faster, until the end of the file. Time in which the
 * machine was busy elsewhere doesn't count: a limit of 5 s that lasts 50 ms would end what only had to wait for its turn.
 */
export function speedUp(times: number): void {
  vi.stubGlobal('setTimeout', (act: () => void, ms = 0) => {
    let left = ms / times;
    const timer = setInterval(() => {
      left -= 1;
      if (left > 0) return;
      clearInterval(timer);
      act();
    }, 1);
    return timer;
  });
}
