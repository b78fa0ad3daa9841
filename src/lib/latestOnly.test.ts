import { expect, it } from 'vitest';
import { discardPendingResponses, latestOnly } from './latestOnly';

it('lets only the newest answer count, and none to a user who has left', () => {
  const { start, cancel } = latestOnly();
  const first = start();
  const second = start();
  expect([first(), second()]).toEqual([false, true]);
  cancel();
  expect(second()).toBe(false);
  const third = start();
  discardPendingResponses();
  expect(third()).toBe(false);
});
