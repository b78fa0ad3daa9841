import { expect, it } from 'vitest';
import { useVisit } from './visit';

const visit = useVisit();

it.each(['browser', 'phone'])(
  'a case of the sandbox opens the app for its person, in a %s',
  async (device) => {
    const { page, address } = visit.current;
    // The second one takes over from the first.
    for (const [name, email] of [
      ['joined', 'member@mivelo.test'],
      ['owner', 'owner@mivelo.test'],
    ]) {
      const user = page.waitForResponse((reply) => reply.url().endsWith('/getUserInfo'));
      await page.goto(`${address}/_sandbox/try/${name}?on=${device}`);
      expect(await (await user).json()).toMatchObject({ email });
    }
  },
);
