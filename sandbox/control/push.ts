import { Hono } from 'hono';
import type { Env } from '../http.ts';
import { type PushMessage, push } from '../push/devices.ts';
import { refuse } from '../refuse.ts';
import { state } from '../state.ts';

/** Sends any push message to an account, including types that the back end never sends. */
export const pushControl = new Hono<Env>().post('/push', async (c) => {
  const { email, ...message }: PushMessage = Object(await c.req.json());
  const account =
    state.accounts.find((one) => one.email === email) ?? refuse(404, 'There is no such account');
  return c.json({ devices: push(account.id, message) });
});
