import '../../sandbox/testing/phone';
import { expect, it, vi } from 'vitest';
import { network } from './network';

it.each([
  ['again as connected if only Android’s connection check is blocked', { isChecked: false }, [true], true],
  ['as offline only when the connection changes', { connected: false }, [], false],
])('reports a phone %s', async (_description, phoneSettings, rechecked, isConnected) => {
  sandboxPhone.change({ connected: true, isChecked: true, ...phoneSettings });
  const statuses: boolean[] = [];
  const unsubscribe = network.subscribe((status) => statuses.push(status));
  await network.recheck();
  expect(statuses).toEqual(rechecked);
  window.dispatchEvent(new Event('online'));
  await vi.waitFor(() => expect(statuses).toEqual([...rechecked, isConnected]));
  unsubscribe();
});
