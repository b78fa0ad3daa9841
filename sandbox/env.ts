import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';

/** What every handler finds in its context. The bindings are there when a real socket asks, not in tests. */
export interface Env {
  Bindings: Partial<HttpBindings>;
  Variables: { body: unknown };
}

/** The fields of a request's JSON or form body. Callers may leave any of them out. */
export const fieldsOf = <Fields extends object>(body: unknown): Partial<Fields> =>
  typeof body === 'object' && body !== null ? body : {};

/** The answer of calls that only succeed: still JSON, since the app's fetchers parse nothing else. */
export const done = (c: Context) => c.json({});

/** The internet address of the caller. */
export const addressOf = (env: Env['Bindings'] | undefined) =>
  env?.incoming?.socket.remoteAddress ?? '127.0.0.1';
