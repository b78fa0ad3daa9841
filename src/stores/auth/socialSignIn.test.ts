import { beforeEach, describe, expect, it, vi } from 'vitest';
import { FacebookLogin } from '@/device/social/FacebookLogin';
import { failureKind, isError } from '@/services/AppError';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { TrackingStore } from '../TrackingStore';
import { UserStore } from '../UserStore';
import { AuthClient } from './AuthClient';
import { recaptcha } from './recaptcha';
import {
  prepareFacebook,
  prepareGoogleContacts,
  v2PrepareApple,
  v2PrepareFacebook,
  v2PrepareGoogle,
} from './socialSignIn';

const sandbox = useSandbox();
const PROFILE = '/mv-ums/ums/user';

const providers = [
  ['GOOGLE', v2PrepareGoogle, 'Olivia', 'Greta'],
  ['FACEBOOK', v2PrepareFacebook, 'Marco', 'Fabio'],
  ['APPLE', v2PrepareApple, 'Vera', 'Aldo'],
] as const;

beforeEach(() => {
  UserStore.reset();
});

describe.each(providers)('A sign-in with %s', (provider, prepare, knownPerson, newPerson) => {
  it('fails while the script is blocked, and works at the next attempt', async () => {
    sandboxOutside.account = knownPerson;
    sandbox.fault({ path: `/_sandbox/outside/${provider.toLowerCase()}.js`, drop: true });
    await expect(prepare()).rejects.toThrow("can't be loaded");
    expect(await prepare()).toMatchObject({ name: knownPerson });
  });

  it('returns the token for the log-in', async () => {
    sandboxOutside.account = knownPerson;
    const profile = await prepare();
    expect(profile).toMatchObject({
      surname: expect.any(String),
      email: expect.stringContaining('@mivelo'),
    });
    const { token } = await AuthClient.signIn({ provider, token: profile?.socialAccessToken ?? '' });
    expect(token).toBeTruthy();
  });

  it('returns name and e-mail address for a sign-up when the account is unknown', async () => {
    sandboxOutside.account = newPerson;
    const profile = await prepare();
    expect(profile).toMatchObject({ name: newPerson, email: `${newPerson.toLowerCase()}@people.test` });
    const attempt = AuthClient.signIn({ provider, token: profile?.socialAccessToken ?? '' });
    await expect(attempt).rejects.toMatchObject({ status: 404 });
  });

  it('returns null when the window is closed', async () => {
    sandboxOutside.account = null;
    expect(await prepare()).toBeNull();
    expect(sandbox.requests(PROFILE)).toEqual([]);
  });
});

describe('The profile of a Facebook account', () => {
  beforeEach(() => {
    sandboxOutside.account = 'Marco';
  });

  it('is not requested without the required captcha', async () => {
    sandbox.state.configurations['frontEnd.public.login.recaptcha.enabled'] = '1';
    await UserStore.getPublicConfigurations();
    const unmount = recaptcha.mount(async () => ({ status: 'EXPIRED' }));
    expect(await v2PrepareFacebook()).toBeNull();
    expect(sandbox.requests(PROFILE)).toEqual([]);
    unmount();
  });

  it.each([
    [{ status: 401 }, 'refused'],
    [{ status: 429 }, 'busy'],
    [{ drop: true }, 'unanswered'],
  ])('rejects when the service responds with %j', async (fault, kind) => {
    sandbox.fault({ path: PROFILE, ...fault });
    const failure = await v2PrepareFacebook().catch((raised) => raised);
    expect(failureKind(failure)).toBe(kind);
  });
});

describe('The import of contacts', () => {
  it('includes the attribution', async () => {
    sandboxOutside.account = 'Greta';
    TrackingStore.set('affiliate', { createdAt: 5, aff_click_id: 'x' });
    expect(await prepareGoogleContacts()).toMatchObject({
      socialAccessToken: 'google-greta-token',
      email: 'greta@people.test',
      affClickId: 'x',
    });
    sandboxOutside.account = 'Fabio';
    expect(await prepareFacebook()).toMatchObject({ socialAccessToken: 'facebook-fabio-token' });
  });

  it('asks again for the friends whom somebody once didn’t share at Facebook, unlike a log-in', async () => {
    await FacebookLogin.load();
    const login = vi.spyOn(FB, 'login');
    sandboxOutside.account = 'Marco';
    await prepareFacebook();
    await v2PrepareFacebook();
    const [importing, loggingIn] = login.mock.calls.map(([, options]) => options.auth_type);
    expect([importing, loggingIn]).toEqual(['rerequest', undefined]);
  });

  it("returns an error when the provider's sign-in is cancelled", async () => {
    sandboxOutside.account = null;
    expect(isError(await prepareGoogleContacts())).toBe(true);
    expect(isError(await prepareFacebook())).toBe(true);
  });
});
