import { expect, it, vi } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { FacebookLogin } from './FacebookLogin';

useSandbox();

it('works at the next attempt if only the first part of its script had loaded, or all of it too late', async () => {
  // The first part defines this before it loads the rest.
  Object.assign(globalThis, { FB: { __buffer: {} } });
  vi.useFakeTimers();
  const loading = FacebookLogin.load();
  vi.advanceTimersByTime(20_000);
  vi.useRealTimers();
  await expect(loading).rejects.toThrow('timed out');

  await vi.waitFor(() => expect(FB.login).toBeTruthy());
  await FacebookLogin.load();
});
