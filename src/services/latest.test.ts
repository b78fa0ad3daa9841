import { expect, it } from 'vitest';
import { latestOnly } from './latest';
import { session } from './session';

it('lets only the newest reply of the same session count', () => {
  session.hold('a');
  const { start, cancel } = latestOnly();
  const first = start();
  const second = start();
  expect([first(), second()]).toEqual([false, true]);
  cancel();
  expect(second()).toBe(false);
  const third = start();
  session.hold('b');
  expect(third()).toBe(false);
});
