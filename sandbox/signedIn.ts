import type { HonoRequest } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { Env } from './env.ts';
import { refuse } from './refuse.ts';
import type { Account } from './seeds/accounts.ts';
import { state } from './state.ts';
import { readToken } from './tokens.ts';

interface SignedIn {
  Variables: { account: Account };
}

/** The caller's account; nothing for guests, who send no header, "Basic" or an empty "Bearer". */
export function callerOf(request: HonoRequest, bareToken = false): Account | undefined {
  const header = request.header('Authorization') ?? '';
  const token = bareToken && !header.includes(' ') ? header : /^Bearer (.+)$/.exec(header)?.[1];
  const id = token && readToken(token);
  return id ? state.accounts.find((account) => account.id === id) : undefined;
}

const accessWith = (bareToken: boolean) =>
  createMiddleware<Env & SignedIn>(async (c, next) => {
    const account = callerOf(c.req, bareToken) ?? refuse(401, 'UNAUTHORIZED');
    c.set('account', account);
    await next();
  });

/** Lets only signed-in users through. Handlers behind it read `c.var.account`. */
export const signedIn = accessWith(false);

/** The same for calls that some callers make with the token alone, without "Bearer". */
export const signedInBare = accessWith(true);
