import { expect, it, vi } from 'vitest';
import { AppleLogin } from './AppleLogin';
import { FacebookLogin } from './FacebookLogin';
import { GoogleServices } from './GoogleServices';
import { isDismissal } from './isDismissal';

/** A phone whose shell brings the sign-in plugin: it has to be there before the app's first module. */
const phone = vi.hoisted(() => {
  const profile = { givenName: 'Olivia', familyName: 'Rinaldi', email: 'owner@mivelo.test' };
  const answers = {
    google: { responseType: 'online', idToken: 'id', accessToken: { token: 'contacts' }, profile },
    facebook: { accessToken: { token: 'facebook' } },
    apple: {
      idToken: 'apple',
      accessToken: null,
      profile: { email: null, givenName: null, familyName: null },
    },
  };
  const calls: [method: string, options: { provider: keyof typeof answers }][] = [];
  const control = { answers, calls, isClosed: false };
  const methods = ['initialize', 'login'].map((name) => ({ name, rtype: 'promise' }));
  Object.assign(globalThis, {
    CapacitorCustomPlatform: { name: 'android' },
    Capacitor: {
      PluginHeaders: [{ name: 'SocialLogin', methods }],
      nativePromise: async (_plugin: string, method: string, options: (typeof calls)[number][1]) => {
        calls.push([method, options]);
        if (method === 'login' && control.isClosed) throw { code: 'USER_CANCELLED' };
        return { result: answers[options.provider] };
      },
    },
  });
  return control;
});

it('signs in with the accounts that the phone knows, without any script', async () => {
  await GoogleServices.load();
  expect(document.querySelector('script')).toBeNull();
  const olivia = { name: 'Olivia', surname: 'Rinaldi', email: 'owner@mivelo.test' };
  expect(await GoogleServices.auth()).toMatchObject({ ...olivia, token: 'id' });
  expect(await GoogleServices.authContacts()).toEqual({ ...olivia, token: 'contacts' });
  expect(await FacebookLogin.login()).toBe('facebook');
  // Apple names a person only once.
  expect(await AppleLogin.authorize()).toEqual({ token: 'apple' });
  expect(phone.calls.filter(([method]) => method === 'initialize')).toHaveLength(1);
});

it('tells a person who turns back from a failure', async () => {
  phone.isClosed = true;
  const failure = await GoogleServices.auth().catch((raised) => raised);
  expect([isDismissal(failure), isDismissal(new Error('No network'))]).toEqual([true, false]);
});
