import { expect, it, vi } from 'vitest';
import { JobQueue } from '@/lib/JobQueue';
import { withResolvers } from '@/lib/withResolvers';
import { withTabLock } from './tabLock';

it('leaves no lock behind when the user leaves the page, and still finishes the task', async () => {
  const lock = new JobQueue();
  const request = (_: string, { signal }: LockOptions, task: () => unknown) =>
    lock.add(() => signal?.throwIfAborted() ?? task());
  vi.stubGlobal('navigator', { locks: { request } });
  const { promise, resolve } = withResolvers<string>();
  const running = withTabLock('payment', async (isHeld) => [isHeld(), await promise, isHeld()]);
  const waiting = withTabLock('payment', async (isHeld) => isHeld());
  window.dispatchEvent(new Event('pagehide'));
  expect(await withTabLock('payment', async (isHeld) => isHeld())).toBe(true);
  expect(await waiting).toBe(false);
  resolve('sent');
  expect(await running).toEqual([true, 'sent', false]);
});
