import { describe, expect, it } from 'vitest';
import { blockStorage } from './blockStorage';
import { Welcome } from './screens/Welcome';
import { PHONE, useVisit } from './visit';

const USER_INFO = '/mv-ums/ums/getUserInfo';

describe('The session', () => {
  const visit = useVisit({ viewport: PHONE });

  it('starts with the right password, survives a reload, and ends with a log-out', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.page.reload();
    await app.isHome();
    await app.open('/logout');
    await app.isAt('/login');
    await app.page.reload();
    await app.isAt('/login');
  });

  it.each([
    ['halfway@mivelo.test', '/complete-sign-up', { delay: 1 }],
    ['owner@mivelo.test', '/v2/', { status: 503 }],
  ])('ends for %s at /logout, also while a service is down', async (email, screen, fault) => {
    const { current: app } = visit;
    await app.logIn(email);
    await app.isAt(screen);
    await app.addFault({ path: USER_INFO, ...fault });
    await app.open('/logout');
    await app.isAt('/login');
  });

  it('keeps a user with an incomplete sign-up on the sign-up page', async () => {
    const { current: app } = visit;
    await app.open('/account/devices');
    await app.isAt('/login');
    await app.submitLogIn('halfway@mivelo.test');
    await app.isAt('/complete-sign-up');
    await app.goTo('/account/devices');
    await app.isAt('/complete-sign-up');
    await app.sees('Complete registration');
  });

  it.each([
    ['owner@mivelo.test', '/pin-auth'],
    // This user can only open a few pages. Her own group is one of them.
    ['closed@mivelo.test', '/post/400127'],
  ])('redirects %s to the requested page after the log-in: %s', async (email, path) => {
    const { current: app } = visit;
    await app.open(path);
    await app.isAt('/login');
    await app.submitLogIn(email);
    await app.isAt(path);
  });

  it('rejects a wrong password and keeps the input', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test', 'wrong');
    await app.sees('Incorrect email or password.');
    expect(await app.page.getByLabel('Email address').inputValue()).toBe('owner@mivelo.test');
  });

  it('survives a service that is down at the start, and continues after a retry', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.addFault({ path: USER_INFO, status: 503, times: 2 });
    await app.page.reload();
    await app.press('Try again');
    await app.press('Try again');
    await app.page.getByText("Mivelo doesn't answer").waitFor({ state: 'hidden' });
    await app.isHome();
  });

  it('offers a log-out when the service rejects the account', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.addFault({ path: USER_INFO, status: 400, times: 9 });
    await app.page.reload();
    await app.sees("Your account can't be opened");
    await app.press('Log out');
    await app.isAt('/login');
  });

  it('survives 401 responses of one service, and ends when the account service sends them', async () => {
    const { current: app } = visit;
    await app.addFault({ path: '/mv-retention/*', status: 401, times: 99 });
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.clearFaults();
    await app.addFault({ path: '/mv-ums/*', status: 401, times: 99 });
    await app.goTo('/account/login-activity');
    await app.isAt('/login');
    await app.sees(/session (has )?expired/i);
  });

  it('ends when the service rejects its token, and shows one message', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.addFault({ path: USER_INFO, status: 401, body: { message: 'Unauthorized' } });
    await app.page.reload();
    await app.isAt('/login');
    await app.sees(/session (has )?expired/i);
    expect(await app.page.getByText(/session (has )?expired/i).count()).toBe(1);
  });

  it('shows no data of the previous user', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.goTo('/account/devices');
    await app.sees("Olivia's tablet");
    await app.goTo('/logout');
    await app.isAt('/login');
    await app.submitLogIn('member@mivelo.test');
    await app.isHome();
    await app.goTo('/account/devices');
    await app.page.locator('#mf-root h1').first().waitFor();
    await app.page.waitForLoadState('networkidle');
    expect(await app.page.getByText('Olivia').count()).toBe(0);
  });

  it('leaves no email address in the HTTP cache or localStorage after the log-out', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.open('/logout');
    await app.isAt('/login');
    const leftovers = await app.page.evaluate(async () => {
      const cacheOptions = { cache: 'only-if-cached', mode: 'same-origin' } as const;
      const cachedResponse = await fetch('/mv-ums/ums/getUserInfo', cacheOptions)
        .then((response) => response.text())
        .catch(String);
      return [cachedResponse, JSON.stringify(localStorage)];
    });
    expect(leftovers.filter((text) => text.includes('owner@mivelo.test'))).toEqual([]);
  });

  it('explains a closed market, and why only the wallet opens', async () => {
    const { current: app } = visit;
    await app.logIn('closed@mivelo.test');
    await app.sees('Mivelo will soon no longer be available');
    await app.isAt('/account/wallet');
    for (const closedPath of ['/', '/search']) {
      await app.open(closedPath);
      await app.sees(/This feature is(n't| not) available/);
      await app.isAt('/account/wallet');
    }
  });

  it('explains the restriction to users who have to withdraw', async () => {
    const { current: app } = visit;
    await app.logIn('payout@mivelo.test');
    await app.sees('Your account has been limited');
    await app.isAt('/account/wallet');
  });

  it('opens the requested group after the welcome, even if the welcome page is reloaded', async () => {
    const { current: app } = visit;
    await app.open('/post/400207');
    await app.submitLogIn('newcomer@mivelo.test');
    await app.isAt('/welcome_v2');
    await app.page.getByRole('button', { name: 'Netflix' }).waitFor();
    await app.page.reload();
    await app.press('Skip');
    await new Welcome(app).skipFriends();
    await app.isAt('/post/400207');
    await app.sees('From here you can see all the sharing group details');
    await app.page.setViewportSize({ width: PHONE.height, height: PHONE.width });
    await app.press('Continue');
    await app.isAt('/post/400207/checkout');
  });

  it('shows a new user the welcome', async () => {
    const { current: app } = visit;
    await app.logIn('newcomer@mivelo.test');
    await app.isAt('/welcome_v2');
    await app.open('/');
    await new Welcome(app).skip();
    await app.isHome();
  });
});

describe('Log-in', () => {
  const visit = useVisit();

  it('works in a browser that blocks storage', async () => {
    const { current: app } = visit;
    await app.page.addInitScript(blockStorage);
    await app.logIn('owner@mivelo.test');
    await app.isHome();
  });

  it('works with damaged records in localStorage', async () => {
    const { current: app } = visit;
    await app.open('/login');
    await app.page.evaluate(() => {
      for (const key of [
        'UserStore',
        'TrackingStore',
        '__LoggedInAtLeastOnce',
        'Network.timeout',
        'lastUserInfo',
      ]) {
        localStorage.setItem(`CapacitorStorage.${key}`, '{"broken');
      }
      localStorage.setItem('__MF_AUTH_Custom_Props', '{"broken');
    });
    await app.logIn('owner@mivelo.test');
    await app.isHome();
  });
});
