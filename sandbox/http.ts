import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';

/** Context of all request handlers. Bindings exist only for requests over a real socket, not in tests. */
export interface Env {
  Bindings: Partial<HttpBindings>;
  Variables: { body: unknown };
}

/** Returns the fields of a JSON or form body. All are optional, as callers may omit them. */
export const fieldsOf = <Fields extends object>(body: unknown): Partial<Fields> =>
  typeof body === 'object' && body !== null ? body : {};

/** Successful response without a body. Like the real services, it has the content type of JSON anyway. */
export const emptyResponse = (c: Context) => c.body('', 200, { 'Content-Type': 'application/json' });

/** IP address of the caller. */
export const ipAddressOf = (env: Env['Bindings'] | undefined) =>
  env?.incoming?.socket.remoteAddress ?? '127.0.0.1';
