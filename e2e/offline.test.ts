import { describe, expect, it } from 'vitest';
import { useVisit } from './visit';

describe('An unstable connection', () => {
  const visit = useVisit();

  it('keeps the user on the current page', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.open('/account/devices?x=1');
    await app.sees("Olivia's tablet");
    await app.goTo('/account/login-activity');
    await app.sees('Windows Desktop');
    await app.page.context().setOffline(true);
    await app.sees("You're offline");
    await app.page.context().setOffline(false);
    await app.sees('Windows Desktop');
    await app.isAt('/account/login-activity');

    // Going back works offline, too. Playwright's `goBack` would skip entries added without a user gesture.
    await app.page.context().setOffline(true);
    await app.sees("You're offline");
    await app.page.evaluate(() => window.history.back());
    await app.isAt('/account/devices?x=1');
    await app.page.context().setOffline(false);
    await app.sees("Olivia's tablet");
  });

  it('ends a session that expired while offline', async () => {
    const { current: app } = visit;
    await app.page.clock.install();
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.page.context().setOffline(true);
    await app.sees("You're offline");
    await app.page.clock.setSystemTime(Date.now() + 365 * 86_400_000);
    await app.page.context().setOffline(false);
    await app.isAt('/login');
    expect(await app.page.getByText('Olivia').count()).toBe(0);
  });

  it.each([
    ['a guest', '/sign-up', 'Name'],
    ['a user whose sign-up is not complete', '/complete-sign-up', 'Promo code'],
  ])('keeps the input of %s', async (_who, path, label) => {
    const { current: app } = visit;
    if (path === '/complete-sign-up') await app.logIn('halfway@mivelo.test');
    else await app.open(path);
    const field = app.page.getByLabel(label, { exact: true });
    await field.fill('Anna');
    await app.page.context().setOffline(true);
    await app.sees("You're offline");
    expect(await field.isVisible()).toBe(false);
    await app.page.context().setOffline(false);
    await field.waitFor();
    expect(await field.inputValue()).toBe('Anna');
  });
});

describe('The service worker', () => {
  const visit = useVisit({ serviceWorkers: 'allow' });

  it('opens deep links while offline', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
    await app.page.reload();
    await app.isHome();
    await app.page.context().setOffline(true);
    await app.open('/account/login-activity?x=1');
    expect(await app.page.title()).toBe('Mivelo');
    await app.sees(/try again/i);
    await app.page.context().setOffline(false);
  });

  it("loads the app from the server when the browser's cache can't be opened", async () => {
    const { current: app } = visit;
    await app.open('/login');
    await app.page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
    const [worker] = app.page.context().serviceWorkers();
    await worker?.evaluate(() => {
      const fail = () => Promise.reject(new Error('Unexpected internal error'));
      Object.assign(caches, { open: fail, match: fail });
    });
    await app.open('/login');
    await app.sees('Forgot password?');
  });

  it("doesn't handle files and back-end URLs", async () => {
    const { current: app } = visit;
    await app.open('/login');
    await app.page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
    await app.open('/500.html');
    await app.sees('maintenance');
    await app.open('/_sandbox');
    await app.sees('owner@mivelo.test');
    // Browsers also open some back-end URLs, such as short invitation links.
    await app.open('/mv-ums/ums/getPublicConfigurations');
    await app.sees('frontEnd.');
  });
});
