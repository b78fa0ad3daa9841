import { describe, expect, it } from 'vitest';
import { useVisit } from './visit';

describe('a connection that comes and goes', () => {
  const visit = useVisit();

  it('leaves the user on the page where it broke', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isInside();
    await app.open('/account/devices?x=1');
    await app.sees("Olivia's tablet");
    await app.goTo('/account/login-activity');
    await app.sees('Windows Desktop');
    await app.page.context().setOffline(true);
    await app.sees("You're offline");
    await app.page.context().setOffline(false);
    await app.sees('Windows Desktop');
    await app.isAt('/account/login-activity');

    // Without a network, too, the way back leads to the page before. A browser's own button passes over what nobody has pressed.
    await app.page.context().setOffline(true);
    await app.sees("You're offline");
    await app.page.evaluate(() => window.history.back());
    await app.isAt('/account/devices?x=1');
    await app.page.context().setOffline(false);
    await app.sees("Olivia's tablet");
  });

  it('ends a session that has run out meanwhile', async () => {
    const { current: app } = visit;
    await app.page.clock.install();
    await app.logIn('owner@mivelo.test');
    await app.isInside();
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
  ])('keeps what %s has typed', async (_who, path, label) => {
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

describe('the service worker', () => {
  const visit = useVisit({ serviceWorkers: 'allow' });

  it('opens deep addresses without a network', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isInside();
    await app.page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
    await app.page.reload();
    await app.isInside();
    await app.page.context().setOffline(true);
    await app.open('/account/login-activity?x=1');
    expect(await app.page.title()).toBe('Mivelo');
    await app.sees(/try again/i);
    await app.page.context().setOffline(false);
  });

  it('leaves files and the addresses of servers to the network', async () => {
    const { current: app } = visit;
    await app.open('/login');
    await app.page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
    await app.open('/500.html');
    await app.sees('maintenance');
    await app.open('/_sandbox');
    await app.sees('owner@mivelo.test');
    // Short invitations lead over a service.
    await app.open('/mv-ums/ums/getPublicConfigurations');
    await app.sees('frontEnd.');
  });
});
