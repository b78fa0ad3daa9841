/*
 * Runs UserStore against the sandbox server, from the sign-in through init to the work that
 * follows the first screen. Tests change the sandbox's accounts and settings or inject faults
 * before the start, then compare the store's status with the requests received and the records
 * stored. The status separates success, pending onboarding, retryable errors, expired sessions and
 * refusals. Stores and storage outlive a single sign-in, so several tests also check what a second
 * start or a second user gets to see.
 */
import { Preferences } from '@capacitor/preferences';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { JsonStorage } from '@/device/jsonStorage';
import { LanguageStore } from '@/i18n/LanguageStore';
import { resetSignedInStores } from '@/lib/BaseStore';
import { firstScreen } from '@/lib/firstScreen';
import { session } from '@/services/session';
import type { ReceivedRequest } from '../../sandbox/seeds/control';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { setUserStarts } from './featureStarts';
import { LandingStore } from './LandingStore';
import { RequirementsStore } from './money/RequirementsStore';
import { NavigationStore } from './NavigationStore';
import { ToastStore } from './ToastStore';
import { UserStore } from './UserStore';

const UMS = '/mv-ums/ums';
const USER_INFO = `${UMS}/getUserInfo`;
const PROMO_TOKEN = '/mv-retention/retention/hasPromoTokenToUse';
const SIGN_UP = `${UMS}/user/isRegistrationCompleted`;
const REQUIREMENTS = '/mv-financial/financial/requirements';
const HELP_DESK = '/mv-notification/notification/getNotificationUserInfo';
const sideServices = [PROMO_TOKEN, `${UMS}/getUserOnboarding`];

const sandbox = useSandbox();

/**
 * Returns the sandbox's own account object, not a copy: tests assign to it to change what the
 * server will answer. An unknown address throws here instead of failing later in an unrelated
 * assertion.
 */
const accountOf = (email: string) => {
  const account = sandbox.state.accounts.find((one) => one.email === email);
  if (!account) throw new Error(`No account ${email}`);
  return account;
};

const start = async (email = 'owner@mivelo.test') => {
  await sandbox.signIn(email);
  return UserStore.init();
};

/**
 * Resolves as soon as the path has been requested at least once. Earlier requests count too, so a
 * test that expects a further one has to compare the number itself.
 */
const waitForRequest = (path: string) =>
  vi.waitFor(() => expect(sandbox.requests(path).length).toBeGreaterThan(0), { interval: 2 });

// Some tests install fake timers, which would stall the polling and delays of the next one.
beforeEach(() => {
  vi.useRealTimers();
  resetSignedInStores();
});

describe('Loading the signed-in user', () => {
  it.each([
    ['owner', { status: 'SUCCESS' }],
    ['member', { status: 'SUCCESS' }],
    ['visitor', { status: 'SUCCESS' }],
    ['newcomer', { status: 'SUCCESS_OB' }],
    ['closed', { status: 'SUCCESS', isClosed: true, isLatam: true }],
    ['payout', { status: 'SUCCESS', mustPayOut: true }],
    ['unverified', { status: 'SUCCESS' }],
  ])('loads the account "%s"', async (name, expected) => {
    const email = `${name}@mivelo.test`;
    expect(await start(email)).toBe(true);
    expect(UserStore.user).toMatchObject({ id: accountOf(email).id, email });
    // The row's values are spread last and override the defaults, so each row lists only what
    // differs from an ordinary account.
    expect({
      status: UserStore.status.user,
      isClosed: UserStore.isInAClosedMarketCountry,
      isLatam: UserStore.isLatam,
      mustPayOut: UserStore.isForcedPayout,
    }).toEqual({ isClosed: false, isLatam: false, mustPayOut: false, ...expected });
    expect(await JsonStorage.get('UserStore')).toMatchObject({ user: { email } });
    expect(await JsonStorage.get('lastUserInfo')).toMatchObject({ id: accountOf(email).id });
  });

  it('requests in parallel what the first screen needs, and waits for nothing else', async () => {
    // With a delay of ten minutes, the test would time out if init waited for one of these
    // services.
    for (const path of sideServices) sandbox.fault({ path, delay: 600_000 });
    sandbox.fault({ path: USER_INFO, delay: 50 });
    const started = start();
    await waitForRequest(USER_INFO);
    // The exact list also proves that the side services haven't been asked yet at this point. They
    // follow once the user has been loaded.
    expect(sandbox.requests().map(({ path }) => path)).toEqual([
      REQUIREMENTS,
      SIGN_UP,
      `${UMS}/getRiskManagementStatus`,
      `${UMS}/getConfigurations`,
      USER_INFO,
    ]);
    // The user record is still held back by its 50 ms delay.
    expect(UserStore.status.user).toBe('PENDING');
    expect(await started).toBe(true);
    for (const path of sideServices) await waitForRequest(path);
  });

  it.each([
    ['PERSONAL_DETAILS', true],
    ['IDENTITY_DOCUMENT', false],
    [undefined, false],
  ] as const)('returns for missing data (%s) whether they are urgent: %s', async (missing, isUrgent) => {
    const account = sandbox.state.payoutAccounts[200_101];
    // Set for every row, so the last one shows that being overdue isn't urgent by itself: it takes
    // missing personal details.
    if (account) account.isOverdue = true;
    if (account && missing) {
      const requiredFields = ['PERSONAL_DETAILS_ADDRESS_CITY'];
      Object.assign(account.requirements[missing], { status: 'UNVERIFIED', requiredFields });
    }
    await start();
    expect(RequirementsStore.shouldAddInfo).toBe(isUrgent);
  });

  it('loads the rest after the first screen', async () => {
    const load = vi.fn(() => UserStore.status.user);
    // The first start rejects, which must not keep the second one from running. The failure only
    // ends up as a warning.
    setUserStarts([() => Promise.reject(new Error('broken')), load]);
    const log = vi.spyOn(console, 'warn').mockReturnValue();
    await start('closed@mivelo.test');
    await vi.waitFor(() => expect(UserStore.closedCountryInfo?.cluster).toBe('B'));
    // The details of the closed country arrive without the first screen. The registered starts and
    // the help desk wait for markReady.
    expect(load).not.toHaveBeenCalled();
    expect(sandbox.requests(HELP_DESK)).toEqual([]);
    firstScreen.markReady();
    await vi.waitFor(() => expect(load).toHaveReturnedWith('SUCCESS'));
    await waitForRequest(HELP_DESK);
    await vi.waitFor(() => expect(log).toHaveBeenCalled());
    // Keeps these starts from running in later tests.
    setUserStarts([]);
  });

  it("switches to the user's language as soon as its texts can be loaded", async () => {
    const log = vi.spyOn(console, 'warn').mockReturnValue();
    let isOnline = true;
    await LanguageStore.init('en');
    // The loader works for English and fails from the moment isOnline is false, so only the switch
    // to Italian is affected.
    await LanguageStore.load(async () => {
      if (!isOnline) throw new Error('Failed to fetch');
      return {};
    });
    isOnline = false;
    accountOf('owner@mivelo.test').lang = 'it';
    await start();
    await vi.waitFor(() => expect(log).toHaveBeenCalled(), 10_000);
    // Until the Italian texts can be loaded, the app stays in the language it already has.
    expect(LanguageStore.l).toBe('en');
    isOnline = true;
    // The delay doubles with each attempt, and several were made during the start.
    await vi.waitFor(() => expect(LanguageStore.l).toBe('it'), 10_000);
  });

  it('keeps a user with an incomplete sign-up on its page', async () => {
    accountOf('owner@mivelo.test').registrationCompleted = false;
    expect(await start()).toBe(true);
    expect(NavigationStore.isBlocked).toBe(true);
  });

  it.each([
    [true, 'lets the user continue', false],
    [false, 'redirects to the sign-up later', true],
  ])('when the sign-up status fails to load (complete: %s) %s', async (isComplete, _case, isBlocked) => {
    vi.useFakeTimers();
    accountOf('owner@mivelo.test').registrationCompleted = isComplete;
    // Makes the first request and its repetition fail, so the start ends without knowing the
    // sign-up status.
    sandbox.fault({ path: SIGN_UP, status: 503, times: 2 });
    const started = start();
    await waitForRequest(SIGN_UP);
    await vi.advanceTimersByTimeAsync(1000);
    expect(await started).toBe(true);
    // An unknown status counts as complete for now: a failing service must not lock users out of
    // the app.
    expect([UserStore.status.user, NavigationStore.isBlocked]).toEqual(['SUCCESS', false]);
    // One request checks whether the service is back, another one loads the status.
    await vi.advanceTimersByTimeAsync(5000);
    // Two failed requests, the check and the final load make four.
    await vi.waitFor(() => expect(sandbox.requests(SIGN_UP)).toHaveLength(4));
    // The redirect waits until no other prompt is open.
    await vi.advanceTimersByTimeAsync(2000);
    expect(NavigationStore.isBlocked).toBe(isBlocked);
  });

  it('ignores an empty response about the sign-up', async () => {
    sandbox.fault({ path: SIGN_UP, status: 200, body: null });
    expect(await start()).toBe(true);
    expect(NavigationStore.isBlocked).toBe(false);
  });

  // Uses an account that has to pay out, so the permissive values can only come from the missing
  // answers. They are corrected later without another init.
  it('restricts nothing while permissions and settings are unknown', async () => {
    vi.useFakeTimers();
    for (const path of [`${UMS}/getRiskManagementStatus`, `${UMS}/getConfigurations`])
      sandbox.fault({ path, status: 503, times: 2 });
    const started = start('payout@mivelo.test');
    await waitForRequest(USER_INFO);
    await vi.advanceTimersByTimeAsync(1000);
    expect(await started).toBe(true);
    expect([UserStore.canCreateNewGroups, UserStore.isForcedPayout]).toEqual([true, false]);
    // undefined means not known yet, as opposed to the false that is expected below once the
    // settings have arrived.
    expect([UserStore.isInAClosedMarketCountry, UserStore.isReferralEnabled]).toEqual([undefined, undefined]);
    await vi.advanceTimersByTimeAsync(5000);
    await vi.waitFor(() => expect(UserStore.isForcedPayout).toBe(true));
    expect(UserStore.isInAClosedMarketCountry).toBe(false);
  });

  it('refreshes the settings on later pages, but not on each of them', async () => {
    await start();
    const path = `${UMS}/getConfigurations`;
    UserStore.renewConfigurations();
    expect(sandbox.requests(path)).toHaveLength(1);
    sandbox.state.configurations['frontEnd.referral.enabled'] = '0';
    // The argument is computed while the spy still calls the real clock. From here on, the time
    // stands still six minutes ahead.
    vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
    UserStore.renewConfigurations();
    UserStore.renewConfigurations();
    await vi.waitFor(() => expect(UserStore.isReferralEnabled).toBe(false));
    // One request from the start and one from the two late calls: the second call finds the
    // settings just renewed or on their way.
    expect(sandbox.requests(path)).toHaveLength(2);
  });

  it.each([
    ['an Italian who has not seen it', 'IT', {}, '/disney-plus-landing'],
    ['an Italian who has', 'IT', { landedDisneyPlus: '2026-01-15' }, undefined],
    ['a user in another country', 'ES', {}, undefined],
  ])(
    'opens the landing page of the streaming offer when due: %s',
    async (_case, country, onboarding, stop) => {
      sandbox.state.configurations['frontEnd.showDisneyLandingPage'] = '1';
      Object.assign(accountOf('owner@mivelo.test'), { country, onboarding });
      await start();
      expect(LandingStore.stop).toBe(stop);
    },
  );

  it.each(['{"user":', '{"user":5}', '[]', '7'])('ignores the invalid stored record %s', async (value) => {
    vi.spyOn(console, 'error').mockReturnValue();
    // Bypasses JsonStorage to store the raw text, which may be cut off or have the wrong shape.
    // The start then relies on the server's answer alone.
    await Preferences.set({ key: 'UserStore', value });
    expect(await start()).toBe(true);
    expect(UserStore.user.email).toBe('owner@mivelo.test');
  });

  it('works with a full storage and empty responses', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    vi.spyOn(JsonStorage, 'set').mockRejectedValue(new Error('full'));
    for (const path of [`${UMS}/getUserOnboarding`, `${UMS}/getRiskManagementStatus`, PROMO_TOKEN, HELP_DESK])
      sandbox.fault({ path, status: 200, body: null });
    expect(await start()).toBe(true);
    expect(UserStore.status.user).toBe('SUCCESS');
  });
});

describe('Failing to load the user', () => {
  // ERROR covers failures that may pass, including a page with status 200 that isn't the expected
  // data. 401 and 403 end in EXPIRED, and another refusal such as 400 in REFUSED.
  it.each([
    ['a lost connection', { drop: true }, 'ERROR'],
    ['a server error', { status: 503 }, 'ERROR'],
    ['too many requests', { status: 429 }, 'ERROR'],
    ['the login page of a hotel Wi-Fi', { status: 200, body: '<html>Log in to the hotel</html>' }, 'ERROR'],
    ['a refused token', { status: 401 }, 'EXPIRED'],
    ['a blocked account', { status: 403 }, 'EXPIRED'],
    ['a refusal', { status: 400 }, 'REFUSED'],
  ])('sets the status after %s', async (_case, fault, status) => {
    sandbox.fault({ path: USER_INFO, ...fault });
    expect(await start()).toBe(false);
    expect(UserStore.status.user).toBe(status);
  });

  it('while offline keeps the session, shows no message and can be retried', async () => {
    await start();
    // The first start has filled the storage. Resetting the store empties the memory, but the
    // session must survive the failed start below.
    UserStore.reset();
    const { token } = session;
    const online = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
    expect(await UserStore.init()).toBe(false);
    expect(UserStore.status.user).toBe('ERROR');
    expect(ToastStore.opacity).toBe(0);
    expect(await session.stored()).toEqual({ token });
    expect(await JsonStorage.get('lastUserInfo')).toMatchObject({ name: 'Olivia' });

    online.mockRestore();
    expect(await UserStore.init()).toBe(true);
    expect(UserStore.status.user).toBe('SUCCESS');
  });

  it("isn't caused by an update from another tab", async () => {
    await start();
    const requestCount = sandbox.requests(USER_INFO).length;
    // Holds the second start open long enough for the message from the other tab to arrive in the
    // middle of it.
    sandbox.fault({ path: USER_INFO, delay: 300 });
    const secondStart = UserStore.init();
    await vi.waitFor(() => expect(sandbox.requests(USER_INFO)).toHaveLength(requestCount + 1));
    const otherTab = new BroadcastChannel('mivelo-user');
    otherTab.postMessage(null);
    expect(await secondStart).toBe(true);
    otherTab.close();
    expect(UserStore.status.user).toBe('SUCCESS');
  });

  it('sends no request with an expired token', async () => {
    // Tokens are issued with a lifetime of -1 second, so this one has expired before init looks at
    // it.
    sandbox.state.tokenSeconds = -1;
    expect(await start()).toBe(false);
    expect(UserStore.status.user).toBe('EXPIRED');
    // Late requests of other users don't count.
    const isOwn = ({ headers }: ReceivedRequest) => headers.authorization?.endsWith(session.token);
    expect(sandbox.requests().filter(isOwn)).toEqual([]);
  });

  it.each([
    ['the user record', USER_INFO, 30, 'ERROR'],
    ['the rights', `${UMS}/getRiskManagementStatus`, 8, 'SUCCESS'],
    ['urgent data', REQUIREMENTS, 8, 'SUCCESS'],
  ])('waits for %s for %i s at most', async (_case, path, seconds, status) => {
    vi.useFakeTimers();
    sandbox.fault({ path, delay: 600_000 });
    const started = start();
    await waitForRequest(USER_INFO);
    // One second before the limit the start is still pending, and the next second ends it: for the
    // user record 29 s and then 1 s. Only that record is indispensable, so giving up on the others
    // still ends in success.
    await vi.advanceTimersByTimeAsync((seconds - 1) * 1000);
    expect(UserStore.status.user).toBe('PENDING');
    await vi.advanceTimersByTimeAsync(1000);
    await started;
    expect(UserStore.status.user).toBe(status);
  });
});

describe('Two users of one device', () => {
  it('ignores late responses for the first user', async () => {
    const lateResponse = { delay: 100, status: 200 };
    sandbox.fault({ path: PROMO_TOKEN, ...lateResponse, body: { active: true, promoTag: 'viral_loop' } });
    sandbox.fault({ path: `${UMS}/getUserOnboarding`, ...lateResponse, body: { completed: 'by the first' } });
    await start('owner@mivelo.test');
    // The first user's request has to be on its way before the switch, otherwise no late response
    // would exist.
    await waitForRequest(PROMO_TOKEN);

    resetSignedInStores();
    expect(await start('newcomer@mivelo.test')).toBe(true);
    await vi.waitFor(() => expect(UserStore.hasPromoToken).toBe(false));
    expect(UserStore.status.user).toBe('SUCCESS_OB');
    expect(UserStore.user).toMatchObject({ email: 'newcomer@mivelo.test', onboarding: {} });
    // Both answers for the owner carry telling values, a token and a completed onboarding. Neither
    // may show up for the newcomer.
    expect([UserStore.hasPromoToken, UserStore.user.onboarding.completed]).toEqual([false, undefined]);
    expect(await JsonStorage.get('lastUserInfo')).toMatchObject({ id: accountOf('newcomer@mivelo.test').id });
  });

  it("clears the first user's data, but keeps the name for the greeting and the dismissed notices", async () => {
    await start();
    UserStore.setAdminUltimatumAlertOpened();
    UserStore.reset();
    // Saving after the reset must remove the stored user rather than write an empty one. The
    // separate lastUserInfo record remains.
    await UserStore.toStorage();
    expect(UserStore.user.id).toBeNull();
    expect(await JsonStorage.get('UserStore')).toBeNull();
    expect(await JsonStorage.get('lastUserInfo')).toMatchObject({ name: 'Olivia' });
    expect(UserStore.getAdminUltimatumAlertOpened()).toBe(true);
  });
});

it('opens the app once the onboarding is done', async () => {
  await start('newcomer@mivelo.test');
  sandbox.fault({ path: `${UMS}/firstTime`, status: 503 });
  expect(await UserStore.setFirstTime()).toBe(false);
  // A failed request leaves the user in the onboarding, so the step can be repeated.
  expect(UserStore.status.user).toBe('SUCCESS_OB');
  sandbox.fault({ path: `${UMS}/firstTime`, lose: true });
  expect(await UserStore.setFirstTime()).toBe(true);
  expect(UserStore.status.user).toBe('SUCCESS');
  await UserStore.init();
  // The reloaded account is past the onboarding, so there is nothing left to complete.
  expect(await UserStore.setFirstTime()).toBe(false);
});

it('merges a changed profile into the user', async () => {
  await start();
  // The inner spread gets name and onboarding past TypeScript's check for excess properties.
  // profileImage ends up as image, and onboarding is merged key by key, so completed stays.
  UserStore.update({ profileImage: 'new.png', ...{ name: 'Olga', onboarding: { network: 'seen' } } });
  expect(UserStore.user).toMatchObject({
    name: 'Olga',
    surname: 'Rinaldi',
    image: 'new.png',
    onboarding: { network: 'seen', completed: expect.any(String) },
  });
});
