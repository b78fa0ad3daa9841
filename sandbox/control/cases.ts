import { Hono } from 'hono';
import type { Env } from '../env.ts';
import { isPhone } from '../phone/injectShell.ts';
import { refuse } from '../refuse.ts';
import { state } from '../state.ts';
import { issueToken } from '../tokens.ts';

/** Something to try: who looks at which page, and what there is to see. */
export interface Case {
  /** Tests name a case by it, so it stays. */
  name: string;
  /** Nobody is signed in without it. */
  email?: string;
  /** From where a guest comes. */
  country?: string;
  path: string;
  what: string;
  /** What has to be arranged each time before somebody looks. */
  arrange?: () => void;
  /** What the device has kept from an earlier visit, by the app's names for it. */
  kept?: Record<string, unknown>;
  /** How high the banner above a home was in an earlier visit: it comes late, and shows at once where it has room. */
  rooms?: { 'home (wide)'?: number; banner?: number };
}

/** Each file of the folder holds the cases of one topic, as `cases`. */
const files = import.meta.glob<{ cases: Case[] }>('../cases/*.ts', { eager: true });

/** With the name of its file as the topic. */
export const cases = Object.entries(files).flatMap(([file, { cases: ofTopic }]) => {
  const topic = file.replace(/^.*\/|\.ts$/g, '');
  return ofTopic.map((one) => ({ ...one, topic }));
});

export const caseControl = new Hono<Env>()
  .get('/cases', (c) => c.json(cases))

  /** Signs in the person of a case, from now on with the language asked for, or nobody, and says where to go then. */
  .post('/cases/:name/session', (c) => {
    const {
      email,
      country,
      path,
      kept = {},
      rooms = {},
      arrange,
    } = cases.find(({ name }) => name === c.req.param('name')) ?? refuse(404, 'There is no such case');
    arrange?.();
    const addressOn = (device: string) => `/_sandbox/${device}?${new URLSearchParams({ open: path })}`;
    if (!email) {
      state.guestCountry = country ?? state.guestCountry;
      // The web on a wide screen has nothing for guests to look around in.
      return c.json({ token: null, address: addressOn('phone') });
    }
    const account = state.accounts.find((one) => one.email === email) ?? refuse(404, 'The account is gone');
    account.lang = c.req.query('lang') || account.lang;
    return c.json({
      token: issueToken(account.id),
      kept,
      rooms: Object.fromEntries(
        Object.entries(rooms).map(([place, height]) => [`user:${account.id}:room of ${place}`, height]),
      ),
      address: addressOn(isPhone(c.req.raw) ? 'phone' : 'browser'),
    });
  });
