import { expect, it } from 'vitest';
import { discardPendingResponses, latestOnly } from './latestOnly';

it('accepts only the latest response, and none after cancel or sign-out', () => {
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
