import { Hono } from 'hono';
import type { Env } from '../http.ts';
import { isPhoneView } from '../phone/injectShell.ts';
import { refuse } from '../refuse.ts';
import { state } from '../state.ts';
import { issueToken } from '../tokens.ts';

/** A scenario to try: a user, a page, and a description of what it shows. */
export interface Case {
  /** Tests and URLs contain the name, so don't change it. */
  name: string;
  /** Omitted for guests. */
  email?: string;
  country?: string;
  path: string;
  description: string;
  /** Prepares the records each time the case is opened. */
  arrange?: () => void;
  /** Initial values in the device's storage, by the app's keys. */
  kept?: Record<string, unknown>;
  /** Banner heights from an earlier visit, in px. The app reserves this space, as the banner loads late. */
  rooms?: { 'home (wide)'?: number; banner?: number };
}

/** Each file in the folder exports the `cases` of one topic. */
const files = import.meta.glob<{ cases: Case[] }>('../cases/*.ts', { eager: true });

/** All cases, with their file name as the topic. */
export const cases = Object.entries(files).flatMap(([file, { cases: ofTopic }]) => {
  const topic = file.replace(/^.*\/|\.ts$/g, '');
  return ofTopic.map((one) => ({ ...one, topic }));
});

export const caseControl = new Hono<Env>()
  .get('/cases', (c) => c.json(cases))

  /**
   * Returns a token for the user of a case, values for the device's storage, and the address to open. The
   * query parameter `lang` changes the user's language.
   */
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
    const pathOn = (device: string) => `/_sandbox/${device}?${new URLSearchParams({ open: path })}`;
    if (!email) {
      state.guestCountry = country ?? state.guestCountry;
      // Guests can explore the app only on phones.
      return c.json({ token: null, address: pathOn('phone') });
    }
    const account = state.accounts.find((one) => one.email === email) ?? refuse(404, 'The account is gone');
    account.lang = c.req.query('lang') || account.lang;
    return c.json({
      token: issueToken(account.id),
      kept,
      rooms: Object.fromEntries(
        Object.entries(rooms).map(([place, height]) => [`user:${account.id}:room of ${place}`, height]),
      ),
      address: pathOn(isPhoneView(c.req.raw) ? 'phone' : 'browser'),
    });
  });
