import { createMiddleware } from 'hono/factory';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Env } from '../env.ts';
import type { Fault } from '../seeds/control.ts';
import { state } from '../state.ts';

const SERVICE = /^\/(mv-|v1\/)/;

const isAbout = (fault: Fault, path: string): boolean =>
  fault.path.endsWith('*') ? path.startsWith(fault.path.slice(0, -1)) : fault.path === path;

/** Takes the next fault that was arranged for this request, and uses it up once. */
function takeFault(path: string, method: string) {
  const fault = state.faults.find(
    (one) => isAbout(one, path) && (one.method ? one.method.toUpperCase() === method : method !== 'OPTIONS'),
  );
  if (!fault) return undefined;
  // The app asks a second time by itself when the connection breaks under a reading: both count as one.
  fault.isToRepeat =
    (fault.drop || fault.lose) && method === 'GET' && SERVICE.test(path) && !fault.isToRepeat;
  if (!fault.isToRepeat && --fault.times <= 0) state.faults = state.faults.filter((one) => one !== fault);
  return fault;
}

/** `send` brings a request to the back end as if it had come from outside. */
export const injectFaults = (
  send: (request: Request, env: Env['Bindings']) => Response | Promise<Response>,
) =>
  createMiddleware<Env>(async (c, next) => {
    const fault = takeFault(c.req.path, c.req.method);
    if (!fault) return next();
    if (fault.delay) await new Promise((passed) => setTimeout(passed, fault.delay));
    // Whoever serves the app turns this into a broken connection.
    if (fault.drop) return Response.error();
    if (fault.lose) {
      await next();
      c.res = undefined;
      c.res = Response.error();
      return;
    }
    if (fault.twice) {
      await next();
      const { url, method } = c.req;
      const headers = new Headers(c.req.raw.headers);
      const isForm = headers.get('Content-Type')?.startsWith('multipart/');
      // The form gets a new boundary, which the header has to name.
      if (isForm) headers.delete('Content-Type');
      const body = isForm ? await c.req.formData() : await c.req.text();
      c.res = undefined;
      c.res = await send(new Request(url, { method, headers, body }), c.env);
      return;
    }
    if (!fault.status && fault.body === undefined) return next();
    const body = fault.body ?? { message: 'SANDBOX_FAULT' };
    const status = (fault.status ?? 200) as ContentfulStatusCode;
    // A text stands for the page that a proxy puts in place of the service's answer.
    return typeof body === 'string' ? c.html(body, status) : c.json(body, status);
  });
