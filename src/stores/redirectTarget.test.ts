import { afterEach, expect, it, vi } from 'vitest';
import { SecureStorage } from '@/device/secureStorage';
import { redirectTarget } from './redirectTarget';

afterEach(() => redirectTarget.forget());

it.each([
  ['keeps', 'an Android phone', 'Mozilla/5.0 (Linux; Android 10; K)'],
  ['keeps', 'an iPhone', 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X)'],
  // Another person may use it next.
  ['forgets', 'a computer', 'Mozilla/5.0 (X11; Linux x86_64)'],
])('%s the group of an invited guest if the browser of %s is ended', async (action, _, userAgent) => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
  const target = { address: '/post/7', invitation: { token: 'secret', title: null, admin: null } };
  redirectTarget.set(target);
  await vi.waitFor(() => SecureStorage.get({ key: 'invitation' }));
  sessionStorage.clear();
  await redirectTarget.restore();
  expect(redirectTarget.now).toEqual(action === 'keeps' ? target : undefined);
});
