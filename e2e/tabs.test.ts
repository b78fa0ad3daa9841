import { describe, it } from 'vitest';
import { useVisit, Visit } from './visit';

describe('two tabs of a browser', () => {
  const visit = useVisit();

  it('share the session: neither stays with a user who has left', async () => {
    const { current: first } = visit;
    await first.logIn('owner@mivelo.test');
    await first.isInside();
    const second = new Visit(await first.page.context().newPage(), first.address);
    // What one person had open is no place for the next.
    await second.open('/account/devices');
    await second.sees("Olivia's tablet");

    await first.open('/logout');
    await second.isAt('/login');
    await second.fillIn('member@mivelo.test');
    await second.isInside();
    await first.isInside();
  });

  it('go on to their own places once somebody has signed in', async () => {
    const { current: first } = visit;
    await first.open('/account/devices?x=1');
    await first.isAt('/login');
    const second = new Visit(await first.page.context().newPage(), first.address);
    await second.logIn('owner@mivelo.test');
    await second.isInside();
    await first.isAt('/account/devices?x=1');
  });

  it('let somebody sign in while the form for a new password is open', async () => {
    const { current: first } = visit;
    await first.open('/reset-password?email=member@mivelo.test&token=secret');
    const second = new Visit(await first.page.context().newPage(), first.address);
    await second.logIn('member@mivelo.test');
    await first.isInside();
    await second.open('/');
    await second.isInside();
  });
});
