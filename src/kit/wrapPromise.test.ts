import { expect, it } from 'vitest';
import { wrapPromise } from './wrapPromise';

it('suspends until the promise settles, then always returns the result or throws the error', async () => {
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
