import { vi } from 'vitest';

const { setInterval } = globalThis;

/**
 * Makes the app's timers run `times` times faster until the end of the file. Counts the ticks of an interval
 * instead of the elapsed time: a timeout of 5 s that lasts 50 ms would otherwise expire whenever the machine
 * is busy.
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
