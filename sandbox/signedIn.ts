import type { HonoRequest } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { Env } from './http.ts';
import { refuse } from './refuse.ts';
import type { Account } from './seeds/accounts.ts';
import { state } from './state.ts';
import { readToken, type Session } from './tokens.ts';
import { browserLanguage } from './world/languageOf.ts';

export interface SignedInEnv {
  Variables: { account: Account; session: Session };
}

function sessionOf(request: HonoRequest, canBeBare: boolean): Session | undefined {
  const header = request.header('Authorization') ?? '';
  const token = canBeBare && !header.includes(' ') ? header : /^Bearer (.+)$/.exec(header)?.[1];
  return token ? readToken(token) : undefined;
}

const accountOf = (session: Session | undefined): Account | undefined =>
  state.accounts.find(({ id }) => id === session?.accountId);

/** Account of the caller. Undefined for guests, who send no header, "Basic" or an empty "Bearer". */
export const callerOf = (request: HonoRequest, canBeBare = false): Account | undefined =>
  accountOf(sessionOf(request, canBeBare));

const requireSession = (canBeBare: boolean) =>
  createMiddleware<Env & SignedInEnv>(async (c, next) => {
    const session = sessionOf(c.req, canBeBare) ?? refuse(401, 'UNAUTHORIZED');
    const account = accountOf(session) ?? refuse(401, 'UNAUTHORIZED');
    account.browserLanguage = browserLanguage(c.req) ?? account.browserLanguage;
    c.set('account', account);
    c.set('session', session);
    await next();
  });

/** Requires a signed-in user. Later handlers read `c.var.account` and `c.var.session`. */
export const signedIn = requireSession(false);

/** Like `signedIn`, but also accepts a token without "Bearer", as some callers send it. */
export const signedInWithBareToken = requireSession(true);
