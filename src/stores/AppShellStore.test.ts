import { Capacitor } from '@capacitor/core';
import { reaction } from 'mobx';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { JsonStorage } from '@/device/jsonStorage';
import { registeredFlag } from '@/device/registeredFlag';
import { SecureStorage } from '@/device/secureStorage';
import { resetSignedInStores } from '@/lib/BaseStore';
import { session } from '@/services/session';
import { userStorage } from '@/services/userStorage';
import { holdLooks, opensByItself } from '../../sandbox/testing/opensByItself';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { AppShellStore } from './AppShellStore';
import { parseAttributionParams } from './attribution/parseAttributionParams';
import { AuthClient } from './auth/AuthClient';
import { AuthStore } from './auth/AuthStore';
import { LandingStore } from './LandingStore';
import { LoaderStore } from './LoaderStore';
import { linkSecrets } from './linkSecrets';
import { ModalStore } from './ModalStore';
import { NavigationStore } from './NavigationStore';
import { openPromoModal } from './openPromoModal';
import { redirectTarget } from './redirectTarget';
import { ToastStore } from './ToastStore';
import { TrackingStore } from './TrackingStore';
import { UserStore } from './UserStore';

const USER_INFO = '/mv-ums/ums/getUserInfo';
const CAMPAIGN_REPORT = '/mv-retention/retention/setUserUtmPromoSource';
const CAMPAIGN = parseAttributionParams('utm_source=paper');

const sandbox = useSandbox();

const logIn = (username = 'owner@mivelo.test') =>
  AuthClient.signIn({ provider: 'INTERNAL', username, password: 'Mivelo2026' });

const expectGuest = async () => {
  expect(AuthStore.status).toBe('ERROR');
  expect(session.token).toBe('');
  expect(UserStore.user.id).toBeNull();
  expect(NavigationStore.history).toEqual(['/login']);
};

beforeEach(() => {
  resetSignedInStores();
  AuthStore.set('status', 'ERROR');
});

describe('Signing in', () => {
  it('opens the home of the user and keeps the session for the next start', async () => {
    LoaderStore.show('Login.loader');
    const { token } = await logIn();
    await AppShellStore.onAuthSuccess({ token });
    expect([AuthStore.status, UserStore.status.user]).toEqual(['SUCCESS', 'SUCCESS']);
    expect(UserStore.user.email).toBe('owner@mivelo.test');
    expect(NavigationStore.history).toEqual(['/home/full']);
    expect(LoaderStore.visible).toBe(false);
    expect(await session.stored()).toEqual({ token });
    expect(await JsonStorage.get('__LoggedInAtLeastOnce')).toBe(true);
  });

  it.each([
    ['at once', {}],
    ['once the sign-up is complete', { path: '/mv-ums/ums/user/isRegistrationCompleted', body: false }],
    ['once the record can be read', { path: USER_INFO, status: 503 }],
    ['at the next start, when the report fails', { path: CAMPAIGN_REPORT, status: 503 }],
  ])('reports the campaign that brought the user %s, and never again', async (_when, hindrance) => {
    await TrackingStore.keepAttribution(CAMPAIGN);
    const payload = await logIn();
    if ('path' in hindrance) sandbox.fault({ status: 200, ...hindrance });
    await AppShellStore.onAuthSuccess(payload);
    if ('path' in hindrance) {
      await sandbox.hasAnswered();
      expect(sandbox.state.campaigns).toEqual([]);
      // The next start.
      TrackingStore.reset();
      await TrackingStore.fromStorage();
      NavigationStore.unblock();
      await UserStore.init();
    }
    await vi.waitFor(() => expect(TrackingStore.promo).toBeNull());
    expect(sandbox.state.campaigns).toMatchObject([{ campaign: { source: 'paper' } }]);
    await TrackingStore.keepAttribution(parseAttributionParams('tab=1'));
    TrackingStore.reset();
    await TrackingStore.fromStorage();
    expect(TrackingStore).toMatchObject({ promo: null, utm: { createdAt: 0 } });
  });

  it('leads to the page of a campaign once, also when the app is loaded anew on the way', async () => {
    const campaign = parseAttributionParams('utm_source=paper&utm_term=freeforever');
    const payload = await logIn();
    await TrackingStore.keepAttribution(campaign);
    sandbox.fault({ path: USER_INFO, status: 503 });
    await AppShellStore.onAuthSuccess(payload);
    await redirectTarget.restore();
    expect(NavigationStore.from).toBe('/free4ever');

    await TrackingStore.keepAttribution(campaign);
    const signIn = AppShellStore.onAuthSuccess(payload);
    LandingStore.arrive('/account/trust');
    // Before the sign-in has emptied what was kept of the link.
    await vi.waitFor(() => expect(AuthStore.status).toBe('SUCCESS'));
    await AppShellStore.endExpiredSession();
    await signIn;
    await AppShellStore.onAuthSuccess(payload);
    expect(NavigationStore.from).not.toBe('/free4ever');
  });

  it('keeps what is known about a new user until the sign-up is complete', async () => {
    await TrackingStore.keepAttribution(CAMPAIGN);
    await AppShellStore.onAuthSuccess(await logIn(), true);
    TrackingStore.reset();
    await TrackingStore.fromStorage();
    expect(TrackingStore.promo).toMatchObject({ source: 'paper' });
  });

  it('is done although a service that only has something to add never answers', async () => {
    const { token } = await logIn();
    sandbox.fault({ path: '/mv-financial/financial/checkIsJoinerAndHasNotCard', delay: 60_000 });
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const signIn = AppShellStore.onAuthSuccess({ token });
    await vi.waitFor(() => expect(UserStore.status.user).toBe('SUCCESS'));
    await vi.advanceTimersByTimeAsync(9000);
    await signIn;
    vi.useRealTimers();
  });

  it('lets the user in for this visit although the device keeps nothing', async () => {
    await session.store({ token: 'of somebody else' });
    for (const way of ['warn', 'error'] as const) vi.spyOn(console, way).mockReturnValue();
    vi.spyOn(JsonStorage, 'set').mockRejectedValue(new Error('full'));
    vi.spyOn(SecureStorage, 'set').mockRejectedValue(new Error('full'));
    await AppShellStore.onAuthSuccess(await logIn());
    expect([AuthStore.status, UserStore.status.user]).toEqual(['SUCCESS', 'SUCCESS']);
    await expect(session.stored()).rejects.toThrow();
  });
});

describe('Signing out', () => {
  it('forgets the user, but not the device', async () => {
    await TrackingStore.keepAttribution(CAMPAIGN);
    await AppShellStore.onAuthSuccess(await logIn(), true);
    AppShellStore.set('deviceId', 'phone-1');
    await AppShellStore.clearStorage();
    await expectGuest();
    await expect(session.stored()).rejects.toThrow();
    expect(await JsonStorage.get('UserStore')).toBeNull();
    expect(await JsonStorage.get('lastUserInfo')).toMatchObject({ name: 'Olivia' });
    expect(await JsonStorage.get('TrackingStore')).toMatchObject({ promo: { source: 'paper' } });
    expect(AppShellStore.deviceId).toBe('phone-1');
  });

  it('leaves no invitation of a link to the next user', async () => {
    await AppShellStore.onAuthSuccess(await logIn());
    expect(linkSecrets.hide('/post/12?token_referrer=secret')).toBe('/post/12');
    await AppShellStore.clearStorage();
    expect(linkSecrets.query({ pathname: '/post/12', search: '' })).toBe('');
  });

  it('reaches the guest screens though the device removes nothing', async () => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    await AppShellStore.onAuthSuccess(await logIn());
    vi.spyOn(JsonStorage, 'remove').mockRejectedValue(new Error('locked'));
    vi.spyOn(SecureStorage, 'remove').mockRejectedValue(new Error('locked'));
    await AppShellStore.clearStorage();
    await expectGuest();
    expect(log).toHaveBeenCalled();
  });

  it('lets the next user in only when it is done', async () => {
    await AppShellStore.onAuthSuccess(await logIn());
    const next = await logIn('member@mivelo.test');
    await Promise.all([AppShellStore.clearStorage(), AppShellStore.onAuthSuccess(next)]);
    expect(UserStore.user.email).toBe('member@mivelo.test');
    expect(await session.stored()).toEqual({ token: next.token });
  });

  it('ends a sign-in that still waits for the service', async () => {
    sandbox.fault({ path: USER_INFO, delay: 50 });
    const signIn = AppShellStore.onAuthSuccess(await logIn());
    await vi.waitFor(() => expect(sandbox.requests(USER_INFO)).toHaveLength(1));
    await AppShellStore.clearStorage();
    await signIn;
    await expectGuest();
    await expect(session.stored()).rejects.toThrow();
  });
});

describe('An expired session', () => {
  it('ends with one message that stands for its time, however many notice it', async () => {
    await AppShellStore.onAuthSuccess(await logIn());
    const shown: unknown[] = [];
    const stop = reaction(
      () => ToastStore.opacity && ToastStore.hint,
      (hint) => shown.push(hint),
    );
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    await Promise.all([AppShellStore.endExpiredSession(), AppShellStore.endExpiredSession()]);
    await AppShellStore.endExpiredSession();
    await expectGuest();
    vi.advanceTimersByTime(4900);
    expect(shown).toEqual(['Error.Auth.expiredToken']);
    vi.advanceTimersByTime(200);
    expect(shown).toEqual(['Error.Auth.expiredToken', 0]);
    vi.useRealTimers();
    stop();
  });

  it.each([
    ['a session that expires', 'owner@mivelo.test', AppShellStore.endExpiredSession, 'Hello', 1],
    [
      'a session that expires, for the next person',
      'member@mivelo.test',
      AppShellStore.endExpiredSession,
      null,
      0,
    ],
    ['a sign-out', 'owner@mivelo.test', AppShellStore.clearStorage, null, 0],
  ])('what is kept for a user after %s', async (_end, next, end, words, count) => {
    await AppShellStore.onAuthSuccess(await logIn());
    userStorage.set('draft', 'Hello');
    await end();
    expect(userStorage.get('draft')).toBeNull();
    await AppShellStore.onAuthSuccess(await logIn(next));
    expect(userStorage.get('draft')).toBe(words);
    expect(Object.values(localStorage).filter((value) => value === 'Hello')).toHaveLength(count);
  });

  it('is told from a sign-out, after which nobody is signed in unasked', async () => {
    for (const [end, hasSignedOut] of [
      [AppShellStore.clearStorage, true],
      [AppShellStore.endExpiredSession, false],
    ] as const) {
      await AppShellStore.onAuthSuccess(await logIn());
      await end();
      expect(session.hasSignedOut).toBe(hasSignedOut);
    }
  });

  it('says nothing to somebody who is signing out', async () => {
    await AppShellStore.onAuthSuccess(await logIn());
    await Promise.all([AppShellStore.clearStorage(), AppShellStore.endExpiredSession()]);
    expect(ToastStore.opacity).toBe(0);
  });
});

describe('The offer to log in by PIN', () => {
  const offers = async () => {
    LandingStore.reset();
    await AppShellStore.checkPinAuth();
    return LandingStore.stop === '/pin-auth';
  };

  it('is made on phones only', async () => {
    await AppShellStore.onAuthSuccess(await logIn());
    expect(await AppShellStore.checkPinAuth()).toBe(false);
    expect(await JsonStorage.get('isDeviceRegistered')).toBeNull();
  });

  it('is made three times for each user of the phone', async () => {
    vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(true);
    await AppShellStore.onAuthSuccess(await logIn());
    expect([await offers(), await offers(), await offers(), await offers()]).toEqual([
      true,
      true,
      true,
      false,
    ]);
    expect(await JsonStorage.get('isDeviceRegistered')).toBe(false);
    await AppShellStore.clearStorage();
    await AppShellStore.onAuthSuccess(await logIn('member@mivelo.test'));
    expect(await offers()).toBe(true);
  });

  it('is not made, and the PIN is kept, when the service does not say whether it knows the phone', async () => {
    vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(true);
    await registeredFlag.store(true);
    await AppShellStore.onAuthSuccess(await logIn());
    sandbox.fault({ path: '/mv-ums/ums/device/isDeviceRegistered', status: 503, times: 9 });
    expect([await offers(), await registeredFlag.read()]).toEqual([false, true]);
  });
});

describe('The greeting of a user whom a friend invited', () => {
  it.each([
    ['viral_loop', true],
    ['refund_token', false],
  ])('with a promotion %s: %s', async (promoTag, isShown) => {
    holdLooks();
    await AppShellStore.onAuthSuccess(await logIn());
    ModalStore.idleAll();
    const amount = { value: 2.5, currency: 'EUR' };
    sandbox.fault({
      path: '/mv-retention/retention/hasPromoTokenToUse',
      status: 200,
      body: { active: true, promoTag, amount },
    });
    await openPromoModal();
    // Whoever has no card hears of that first.
    await opensByItself(() => ModalStore.isPending('creditCard'));
    ModalStore.idle('creditCard');
    expect(await opensByItself(() => ModalStore.isPending('standard'))).toBe(isShown);
    if (isShown) expect(ModalStore.standard.inject.description).toEqual([expect.stringContaining('2')]);
  });
});

describe('The published version', () => {
  it.each([
    ['a newer one', new Response('{"version":"2.9"}'), 2.9],
    ['no file', new Response('', { status: 404 }), false],
    ['a damaged file', new Response('oops'), false],
  ])('with %s', async (_what, reply, version) => {
    vi.spyOn(globalThis, 'fetch').mockResolvedValue(reply);
    AppShellStore.set('version', '');
    expect(await AppShellStore.getVersion()).toBe(version);
    expect(AppShellStore.version).toBe(version || '');
  });
});
