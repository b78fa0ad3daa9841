import { afterEach, expect, it, vi } from 'vitest';
import { SecureStorage } from '@/device/secureStorage';
import { redirectTarget } from './redirectTarget';

afterEach(() => redirectTarget.forget());

it.each([
  ['keeps', 'an Android phone', 'Mozilla/5.0 (Linux; Android 10; K)', 5],
  ['keeps', 'an iPhone', 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X)', 5],
  ['keeps', 'an iPad', 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', 5],
  ['keeps', 'an Android tablet', 'Mozilla/5.0 (X11; Linux x86_64)', 5],
  // Another person may use a computer next.
  ['forgets', 'a Mac', 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', 0],
  ['forgets', 'a Linux computer', 'Mozilla/5.0 (X11; Linux x86_64)', 0],
  ['forgets', 'a computer with a touch screen', 'Mozilla/5.0 (Windows NT 10.0; Win64; x64)', 10],
])('%s the group of an invited guest if the browser of %s is ended', async (action, _, agent, touches) => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(agent);
  vi.spyOn(navigator, 'maxTouchPoints', 'get').mockReturnValue(touches);
  const target = { address: '/post/7', invitation: { token: 'secret', title: null, admin: null } };
  redirectTarget.set(target);
  await vi.waitFor(() => SecureStorage.get({ key: 'invitation' }));
  sessionStorage.clear();
  await redirectTarget.restore();
  expect(redirectTarget.now).toEqual(action === 'keeps' ? target : undefined);
});
