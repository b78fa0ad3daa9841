import { vi } from 'vitest';

const { setInterval } = globalThis;

/**
 * Makes the app's timeouts `times` times shorter until the end of the test file. They count ticks of 1 ms
 * instead of the elapsed time, because short timeouts would expire too early on a busy machine.
 */
export function speedUp(times: number): void {
  vi.stubGlobal('setTimeout', (callback: () => void, ms = 0) => {
    let remainingTicks = ms / times;
    const timer = setInterval(() => {
      remainingTicks -= 1;
      if (remainingTicks > 0) return;
      clearInterval(timer);
      callback();
    }, 1);
    return timer;
  });
}
