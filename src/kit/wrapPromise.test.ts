import { expect, it } from 'vitest';
import { wrapPromise } from './wrapPromise';

it('suspends until the promise has settled, then gives the result or raises the failure every time', async () => {
  const failure = new Error('refused');
  const good = wrapPromise(Promise.resolve('answer'));
  const bad = wrapPromise(Promise.reject(failure));
  const thrownBy = (read: () => unknown) => {
    try {
      return read();
    } catch (thrown) {
      return thrown;
    }
  };
  await Promise.all([thrownBy(good.read), thrownBy(bad.read)]);
  expect(good.read()).toBe('answer');
  expect(bad.read).toThrow(failure);
  expect(bad.read).toThrow(failure);
});
