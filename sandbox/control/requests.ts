import { createMiddleware } from 'hono/factory';
import type { Env } from '../env.ts';
import { state } from '../state.ts';

const KEPT = 500;

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Reads the body once for all handlers, whatever its form, and notes what arrived. */
export const recordRequest = createMiddleware<Env>(async (c, next) => {
  const isForm = c.req.header('Content-Type')?.startsWith('multipart/');
  const body = isForm ? await c.req.parseBody() : parsed(await c.req.text());
  c.set('body', body);
  const { method, path } = c.req;
  const headers = Object.fromEntries(
    Object.entries(c.req.header()).map(([name, value]) => [name.toLowerCase(), value]),
  );
  state.requests.push({ method, path, query: c.req.query(), headers, body, at: Date.now() });
  if (state.requests.length > KEPT) state.requests.shift();
  await next();
});
