import '@capacitor/core';
import { afterEach, expect, it, vi } from 'vitest';
import { canShare, share } from './share';

afterEach(() => vi.unstubAllGlobals());

it('opens the browser’s own share dialog, even if the code of a phone plugin has loaded', async () => {
  expect(canShare()).toBe(false);
  const open = vi.fn();
  vi.stubGlobal('navigator', { share: open });
  expect(canShare()).toBe(true);
  const group = { title: 'Films', text: 'Join us', url: 'https://mivelo.test/post/1' };
  await share(group);
  expect(open).toHaveBeenCalledWith(group);
});
