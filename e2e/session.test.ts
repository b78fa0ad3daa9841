import { describe, expect, it } from 'vitest';
import { keepsNothing } from './keepsNothing';
import { Welcome } from './screens/Welcome';
import { PHONE, useVisit } from './visit';

const USER_INFO = '/mv-ums/ums/getUserInfo';

describe('the session', () => {
  const visit = useVisit({ viewport: PHONE });

  it('opens with the right password, stays over a reload, and ends by signing out', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isInside();
    await app.page.reload();
    await app.isInside();
    await app.open('/logout');
    await app.isAt('/login');
    await app.page.reload();
    await app.isAt('/login');
  });

  it.each([
    ['halfway@mivelo.test', '/complete-sign-up', { delay: 1 }],
    ['owner@mivelo.test', '/v2/', { status: 503 }],
  ])('ends for %s by the address alone, whatever else is wrong', async (email, screen, fault) => {
    const { current: app } = visit;
    await app.logIn(email);
    await app.isAt(screen);
    await app.breaks({ path: USER_INFO, ...fault });
    await app.open('/logout');
    await app.isAt('/login');
  });

  it('keeps whoever has to complete the account on that page', async () => {
    const { current: app } = visit;
    await app.open('/account/devices');
    await app.isAt('/login');
    await app.fillIn('halfway@mivelo.test');
    await app.isAt('/complete-sign-up');
    await app.goTo('/account/devices');
    await app.isAt('/complete-sign-up');
    await app.sees('Complete registration');
  });

  it.each([
    ['owner@mivelo.test', '/pin-auth'],
    // Most of the app is closed to her, but not her own group.
    ['closed@mivelo.test', '/post/400127'],
  ])('leads %s to where the guest wanted to go: %s', async (email, place) => {
    const { current: app } = visit;
    await app.open(place);
    await app.isAt('/login');
    await app.fillIn(email);
    await app.isAt(place);
  });

  it('says no to a wrong password and keeps what was typed', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test', 'wrong');
    await app.sees('Incorrect email or password.');
    expect(await app.page.getByLabel('Email address').inputValue()).toBe('owner@mivelo.test');
  });

  it('survives a service that is down at the start, and goes on by a retry', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isInside();
    await app.breaks({ path: USER_INFO, status: 503, times: 2 });
    await app.page.reload();
    await app.press('Try again');
    await app.press('Try again');
    await app.page.getByText("Mivelo doesn't answer").waitFor({ state: 'hidden' });
    await app.isInside();
  });

  it('can be left for another account when the service refuses this one', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isInside();
    await app.breaks({ path: USER_INFO, status: 400, times: 9 });
    await app.page.reload();
    await app.sees("Your account can't be opened");
    await app.press('Log out');
    await app.isAt('/login');
  });

  it('outlasts a service that refuses the user, and ends once all do', async () => {
    const { current: app } = visit;
    await app.breaks({ path: '/mv-retention/*', status: 401, times: 99 });
    await app.logIn('owner@mivelo.test');
    await app.isInside();
    await app.recovers();
    await app.breaks({ path: '/mv-ums/*', status: 401, times: 99 });
    await app.goTo('/account/login-activity');
    await app.isAt('/login');
    await app.sees(/session (has )?expired/i);
  });

  it('ends when the service no longer accepts it, and says so once', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isInside();
    await app.breaks({ path: USER_INFO, status: 401, body: { message: 'Unauthorized' } });
    await app.page.reload();
    await app.isAt('/login');
    await app.sees(/session (has )?expired/i);
    expect(await app.page.getByText(/session (has )?expired/i).count()).toBe(1);
  });

  it('shows the next user nothing of the one before', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isInside();
    await app.goTo('/account/devices');
    await app.sees("Olivia's tablet");
    await app.goTo('/logout');
    await app.isAt('/login');
    await app.fillIn('member@mivelo.test');
    await app.isInside();
    await app.goTo('/account/devices');
    await app.page.locator('#mf-root h1').first().waitFor();
    await app.page.waitForLoadState('networkidle');
    expect(await app.page.getByText('Olivia').count()).toBe(0);
  });

  it('leaves no more of the user in the browser than a name', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isInside();
    await app.open('/logout');
    await app.isAt('/login');
    const left = await app.page.evaluate(async () => {
      const cached = { cache: 'only-if-cached', mode: 'same-origin' } as const;
      const record = await fetch('/mv-ums/ums/getUserInfo', cached)
        .then((reply) => reply.text())
        .catch(String);
      return [record, JSON.stringify(localStorage)];
    });
    expect(left.filter((text) => text.includes('owner@mivelo.test'))).toEqual([]);
  });

  it('tells who lives where the app has closed what that means, and why only the wallet opens', async () => {
    const { current: app } = visit;
    await app.logIn('closed@mivelo.test');
    await app.sees('Mivelo will soon no longer be available');
    await app.isAt('/account/wallet');
    for (const closed of ['/', '/search']) {
      await app.open(closed);
      await app.sees(/This feature is(n't| not) available/);
      await app.isAt('/account/wallet');
    }
  });

  it('tells who has to withdraw the balance why the app is closed', async () => {
    const { current: app } = visit;
    await app.logIn('payout@mivelo.test');
    await app.sees('Your account has been limited');
    await app.isAt('/account/wallet');
  });

  it('leads a new user to the group that was asked for, also when the welcome is loaded anew', async () => {
    const { current: app } = visit;
    await app.open('/post/400207');
    await app.fillIn('newcomer@mivelo.test');
    await app.isAt('/welcome_v2');
    await app.page.getByRole('button', { name: 'Netflix' }).waitFor();
    await app.page.reload();
    await app.press('Skip');
    await new Welcome(app).leaveFriendsForLater();
    await app.isAt('/post/400207');
    // The phone is turned while the page is explained.
    await app.sees('From here you can see all the sharing group details');
    await app.page.setViewportSize({ width: PHONE.height, height: PHONE.width });
    await app.press('Continue');
    await app.isAt('/post/400207/checkout');
  });

  it('takes a new user through the welcome', async () => {
    const { current: app } = visit;
    await app.logIn('newcomer@mivelo.test');
    await app.isAt('/welcome_v2');
    // Left half-way, and taken up again.
    await app.open('/');
    await new Welcome(app).skip();
    await app.isInside();
  });
});

describe('damaged storage', () => {
  const visit = useVisit();

  it('keeps nobody out, nor does a browser that keeps nothing at all', async () => {
    const { current: app } = visit;
    await app.page.addInitScript(keepsNothing);
    await app.logIn('owner@mivelo.test');
    await app.isInside();
  });

  it('never stops the start', async () => {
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
    await app.isInside();
  });
});
