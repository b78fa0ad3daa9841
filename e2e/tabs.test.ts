import { describe, it } from 'vitest';
import { useVisit, Visit } from './visit';

describe('Two tabs of a browser', () => {
  const visit = useVisit();

  it('share the session, and both end it on a log-out', async () => {
    const { current: first } = visit;
    await first.logIn('owner@mivelo.test');
    await first.isHome();
    const second = new Visit(await first.page.context().newPage(), first.address);
    // The next user must not land on this page.
    await second.open('/account/devices');
    await second.sees("Olivia's tablet");

    await first.open('/logout');
    await second.isAt('/login');
    await second.submitLogIn('member@mivelo.test');
    await second.isHome();
    await first.isHome();
  });

  it('redirect to the page requested in each tab after a log-in', async () => {
    const { current: first } = visit;
    await first.open('/account/devices?x=1');
    await first.isAt('/login');
    const second = new Visit(await first.page.context().newPage(), first.address);
    await second.logIn('owner@mivelo.test');
    await second.isHome();
    await first.isAt('/account/devices?x=1');
  });

  it('allow a log-in while the other tab shows the reset password page', async () => {
    const { current: first } = visit;
    await first.open('/reset-password?email=member@mivelo.test&token=secret');
    const second = new Visit(await first.page.context().newPage(), first.address);
    await second.logIn('member@mivelo.test');
    await first.isHome();
    await second.open('/');
    await second.isHome();
  });
});
