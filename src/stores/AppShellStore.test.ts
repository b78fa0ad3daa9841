import { reaction } from 'mobx';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { JsonStorage } from '@/device/jsonStorage';
import { registeredFlag } from '@/device/registeredFlag';
import { SecureStorage } from '@/device/secureStorage';
import { resetSignedInStores } from '@/lib/BaseStore';
import { session } from '@/services/session';
import { SESSION_KEY } from '@/services/sessionKey';
import { userStorage } from '@/services/userStorage';
import { promptOpens, useFakeIntervals } from '../../sandbox/testing/promptOpens';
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
  it('opens the home page and stores the session', async () => {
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
  ])('reports the campaign of the user only once: %s', async (_case, fault) => {
    await TrackingStore.saveAttribution(CAMPAIGN);
    const payload = await logIn();
    if ('path' in fault) sandbox.fault({ status: 200, ...fault });
    await AppShellStore.onAuthSuccess(payload);
    if ('path' in fault) {
      await sandbox.waitForResponses();
      expect(sandbox.state.campaigns).toEqual([]);
      // Restarts the app.
      TrackingStore.reset();
      await TrackingStore.fromStorage();
      NavigationStore.unblock();
      await UserStore.init();
    }
    await vi.waitFor(() => expect(TrackingStore.promo).toBeNull());
    expect(sandbox.state.campaigns).toMatchObject([{ campaign: { source: 'paper' } }]);
    await TrackingStore.saveAttribution(parseAttributionParams('tab=1'));
    TrackingStore.reset();
    await TrackingStore.fromStorage();
    expect(TrackingStore).toMatchObject({ promo: null, utm: { createdAt: 0 } });
  });

  it('redirects to the page of a campaign once, even if the app reloads or the session expires', async () => {
    const campaign = parseAttributionParams('utm_source=paper&utm_term=freeforever');
    const payload = await logIn();
    await TrackingStore.saveAttribution(campaign);
    sandbox.fault({ path: USER_INFO, status: 503 });
    await AppShellStore.onAuthSuccess(payload);
    // Reloads the app.
    await redirectTarget.restore();
    expect(NavigationStore.from).toBe('/free4ever');

    await TrackingStore.saveAttribution(campaign);
    const signIn = AppShellStore.onAuthSuccess(payload);
    LandingStore.onPageOpened('/account/trust');
    // The session expires before the sign-in clears the stored campaign.
    await vi.waitFor(() => expect(AuthStore.status).toBe('SUCCESS'));
    await AppShellStore.endExpiredSession();
    await signIn;
    await AppShellStore.onAuthSuccess(payload);
    expect(NavigationStore.from).not.toBe('/free4ever');
  });

  it.each([
    [
      'an advert was opened before',
      () => TrackingStore.saveAttribution(parseAttributionParams('utm_source=paper&utm_term=freeforever')),
    ],
    [
      'the session of somebody else has expired there',
      () => redirectTarget.set({ address: '/post/12', owner: 'somebody else' }),
    ],
  ])('opens the group of an invitation if %s', async (_, prepare) => {
    await prepare();
    const { post, ...params } = parseAttributionParams('post_title=Netflix&token_referrer=abc');
    AppShellStore.set('params', params);
    LandingStore.invite('/post/12', post);
    await AppShellStore.onAuthSuccess(await logIn(), true);
    expect(redirectTarget.now).toMatchObject({ address: '/post/12', invitation: { token: 'abc' } });
    // The next sign-in doesn't lead to the advert either.
    redirectTarget.forget();
    await AppShellStore.onAuthSuccess(await logIn());
    expect(NavigationStore.from).toBeUndefined();
  });

  it('keeps the attribution of a new user until the sign-up is complete', async () => {
    await TrackingStore.saveAttribution(CAMPAIGN);
    await AppShellStore.onAuthSuccess(await logIn(), true);
    TrackingStore.reset();
    await TrackingStore.fromStorage();
    expect(TrackingStore.promo).toMatchObject({ source: 'paper' });
  });

  it('finishes although an optional service never responds', async () => {
    const { token } = await logIn();
    sandbox.fault({ path: '/mv-financial/financial/checkIsJoinerAndHasNotCard', delay: 60_000 });
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const signIn = AppShellStore.onAuthSuccess({ token });
    await vi.waitFor(() => expect(UserStore.status.user).toBe('SUCCESS'));
    await vi.advanceTimersByTimeAsync(9000);
    await signIn;
    vi.useRealTimers();
  });

  it('works for the current visit when the storage is full', async () => {
    await session.store({ token: 'of somebody else' });
    for (const method of ['warn', 'error'] as const) vi.spyOn(console, method).mockReturnValue();
    vi.spyOn(JsonStorage, 'set').mockRejectedValue(new Error('full'));
    vi.spyOn(SecureStorage, 'set').mockRejectedValue(new Error('full'));
    await AppShellStore.onAuthSuccess(await logIn());
    expect([AuthStore.status, UserStore.status.user]).toEqual(['SUCCESS', 'SUCCESS']);
    await expect(session.stored()).rejects.toThrow();
  });
});

describe('Signing out', () => {
  it('clears the data of the user, but not those of the device', async () => {
    await TrackingStore.saveAttribution(CAMPAIGN);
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

  it('clears the secrets of opened links', async () => {
    await AppShellStore.onAuthSuccess(await logIn());
    expect(linkSecrets.hide('/post/12?token_referrer=secret')).toBe('/post/12');
    await AppShellStore.clearStorage();
    expect(linkSecrets.query({ pathname: '/post/12', search: '' })).toBe('');
  });

  it("opens the guest screens even if the storage can't be cleared", async () => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    await AppShellStore.onAuthSuccess(await logIn());
    vi.spyOn(JsonStorage, 'remove').mockRejectedValue(new Error('locked'));
    vi.spyOn(SecureStorage, 'remove').mockRejectedValue(new Error('locked'));
    await AppShellStore.clearStorage();
    await expectGuest();
    expect(log).toHaveBeenCalled();
  });

  it('delays the next sign-in until it has finished', async () => {
    await AppShellStore.onAuthSuccess(await logIn());
    const nextPayload = await logIn('member@mivelo.test');
    await Promise.all([AppShellStore.clearStorage(), AppShellStore.onAuthSuccess(nextPayload)]);
    expect(UserStore.user.email).toBe('member@mivelo.test');
    expect(await session.stored()).toEqual({ token: nextPayload.token });
  });

  it('cancels a pending sign-in', async () => {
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
  it('shows one message for its full time, even if several requests report it', async () => {
    await AppShellStore.onAuthSuccess(await logIn());
    const shownHints: unknown[] = [];
    const stop = reaction(
      () => ToastStore.opacity && ToastStore.hint,
      (hint) => shownHints.push(hint),
    );
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    await Promise.all([AppShellStore.endExpiredSession(), AppShellStore.endExpiredSession()]);
    await AppShellStore.endExpiredSession();
    await expectGuest();
    vi.advanceTimersByTime(4900);
    expect(shownHints).toEqual(['Error.Auth.expiredToken']);
    vi.advanceTimersByTime(200);
    expect(shownHints).toEqual(['Error.Auth.expiredToken', 0]);
    vi.useRealTimers();
    stop();
  });

  it.each([
    ['a session that expires', 'owner@mivelo.test', AppShellStore.endExpiredSession, 'Hello', 1],
    [
      'a session that expires, for the next user',
      'member@mivelo.test',
      AppShellStore.endExpiredSession,
      null,
      0,
    ],
    ['a sign-out', 'owner@mivelo.test', AppShellStore.clearStorage, null, 0],
  ])(
    'restores a draft only for the same user and never after a sign-out: %s',
    async (_end, nextEmail, end, restoredDraft, count) => {
      await AppShellStore.onAuthSuccess(await logIn());
      userStorage.set('draft', 'Hello');
      await end();
      expect(userStorage.get('draft')).toBeNull();
      await AppShellStore.onAuthSuccess(await logIn(nextEmail));
      expect(userStorage.get('draft')).toBe(restoredDraft);
      expect(Object.values(localStorage).filter((value) => value === 'Hello')).toHaveLength(count);
    },
  );

  it('keeps the newer session of another tab, which a sleeping tab notices late', async () => {
    await AppShellStore.onAuthSuccess(await logIn());
    const newerSession = JSON.stringify({ token: 'newer' });
    await SecureStorage.set({ key: SESSION_KEY, value: newerSession });
    await AppShellStore.endExpiredSession();
    expect(await session.stored()).toEqual({ token: 'newer' });
    await AppShellStore.clearStorage();
    await expect(session.stored()).rejects.toThrow();
  });

  it('ends also when the storage never responds to the read', async () => {
    await AppShellStore.onAuthSuccess(await logIn());
    vi.spyOn(SecureStorage, 'get').mockReturnValue(new Promise(() => undefined));
    await AppShellStore.endExpiredSession();
    await expectGuest();
    vi.mocked(SecureStorage.get).mockRestore();
    await expect(session.stored()).rejects.toThrow();
  });

  it("doesn't count as a sign-out, which disables automatic sign-in", async () => {
    for (const [end, hasSignedOut] of [
      [AppShellStore.clearStorage, true],
      [AppShellStore.endExpiredSession, false],
    ] as const) {
      await AppShellStore.onAuthSuccess(await logIn());
      await end();
      expect(session.hasSignedOut).toBe(hasSignedOut);
    }
  });

  it('shows no message during a sign-out', async () => {
    await AppShellStore.onAuthSuccess(await logIn());
    await Promise.all([AppShellStore.clearStorage(), AppShellStore.endExpiredSession()]);
    expect(ToastStore.opacity).toBe(0);
  });
});

describe('The prompt for PIN log-in', () => {
  afterEach(() => void vi.unstubAllGlobals());

  const isPinOffered = async () => {
    LandingStore.reset();
    await AppShellStore.checkPinAuth();
    return LandingStore.stop === '/pin-auth';
  };

  it('opens on phones only', async () => {
    await AppShellStore.onAuthSuccess(await logIn());
    expect(await AppShellStore.checkPinAuth()).toBe(false);
    expect(await JsonStorage.get('isDeviceRegistered')).toBeNull();
  });

  it('opens three times for each user of a phone', async () => {
    vi.stubGlobal('CapacitorCustomPlatform', { name: 'android' });
    await AppShellStore.onAuthSuccess(await logIn());
    expect([await isPinOffered(), await isPinOffered(), await isPinOffered(), await isPinOffered()]).toEqual([
      true,
      true,
      true,
      false,
    ]);
    expect(await JsonStorage.get('isDeviceRegistered')).toBe(false);
    await AppShellStore.clearStorage();
    await AppShellStore.onAuthSuccess(await logIn('member@mivelo.test'));
    expect(await isPinOffered()).toBe(true);
  });

  it("doesn't open, and keeps the PIN, if the registration of the phone can't be checked", async () => {
    vi.stubGlobal('CapacitorCustomPlatform', { name: 'android' });
    await registeredFlag.store(true);
    await AppShellStore.onAuthSuccess(await logIn());
    sandbox.fault({ path: '/mv-ums/ums/device/isDeviceRegistered', status: 503, times: 9 });
    expect([await isPinOffered(), await registeredFlag.read()]).toEqual([false, true]);
  });
});

describe('The promotion for users invited by a friend', () => {
  it.each([
    ['viral_loop', true],
    ['refund_token', false],
  ])('opens for the tag %s: %s', async (promoTag, isShown) => {
    useFakeIntervals();
    await AppShellStore.onAuthSuccess(await logIn());
    ModalStore.idleAll();
    const amount = { value: 2.5, currency: 'EUR' };
    sandbox.fault({
      path: '/mv-retention/retention/hasPromoTokenToUse',
      status: 200,
      body: { active: true, promoTag, amount },
    });
    await openPromoModal();
    // The reminder to add a card comes first.
    await promptOpens(() => ModalStore.isPending('creditCard'));
    ModalStore.idle('creditCard');
    expect(await promptOpens(() => ModalStore.isPending('standard'))).toBe(isShown);
    if (isShown) expect(ModalStore.standard.inject.description).toEqual([expect.stringContaining('2')]);
  });
});

describe('The published version', () => {
  it.each([
    ['a newer version', new Response('{"version":"2.9"}'), 2.9],
    ['no file', new Response('', { status: 404 }), false],
    ['a damaged file', new Response('oops'), false],
  ])('is stored only if its file can be read: %s', async (_case, response, version) => {
    vi.spyOn(globalThis, 'fetch').mockResolvedValue(response);
    AppShellStore.set('version', '');
    expect(await AppShellStore.getVersion()).toBe(version);
    expect(AppShellStore.version).toBe(version || '');
  });
});
