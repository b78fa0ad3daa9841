import '../../sandbox/testing/phone';
import { expect, it, vi } from 'vitest';
import { network } from './network';

it.each([
  ['connected if only Android’s connection check is blocked', { isChecked: false }, true],
  ['offline if there is no network', { connected: false }, false],
])('reports a phone as %s', async (_description, phoneSettings, isConnected) => {
  sandboxPhone.change({ connected: true, isChecked: true, ...phoneSettings });
  const listener = vi.fn();
  const unsubscribe = network.subscribe(listener);
  await network.recheck();
  expect(listener).toHaveBeenLastCalledWith(isConnected);
  window.dispatchEvent(new Event('online'));
  await vi.waitFor(() => expect(listener.mock.calls).toEqual([[isConnected], [isConnected]]));
  unsubscribe();
});
