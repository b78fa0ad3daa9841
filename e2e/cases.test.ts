import { expect, it } from 'vitest';
import { useVisit } from './visit';

const visit = useVisit();

it.each(['browser', 'phone'])('signs in the user of a sandbox case on a %s', async (device) => {
  const { page, address } = visit.current;
  // The second case replaces the session of the first.
  for (const [name, email] of [
    ['joined', 'member@mivelo.test'],
    ['owner', 'owner@mivelo.test'],
  ]) {
    const userResponse = page.waitForResponse((response) => response.url().endsWith('/getUserInfo'));
    await page.goto(`${address}/_sandbox/try/${name}?on=${device}`);
    expect(await (await userResponse).json()).toMatchObject({ email });
  }
});
