import '../../sandbox/testing/phone';
import { expect, it, vi } from 'vitest';
import { network } from './network';

it.each([
  ['that blocks the connection check of Android', { isChecked: false }, true],
  ['that has gone', { connected: false }, false],
])('tells whether a phone is connected in a network %s', async (_which, change, isConnected) => {
  sandboxPhone.change({ connected: true, isChecked: true, ...change });
  const listener = vi.fn();
  const stop = network.subscribe(listener);
  await network.recheck();
  expect(listener).toHaveBeenLastCalledWith(isConnected);
  window.dispatchEvent(new Event('online'));
  await vi.waitFor(() => expect(listener.mock.calls).toEqual([[isConnected], [isConnected]]));
  stop();
});
