import { createMiddleware } from 'hono/factory';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Env } from '../http.ts';
import type { Fault } from '../seeds/control.ts';
import { state } from '../state.ts';

const SERVICE_PATH = /^\/(mv-|v1\/)/;

const matchesPath = (fault: Fault, path: string): boolean =>
  fault.path.endsWith('*') ? path.startsWith(fault.path.slice(0, -1)) : fault.path === path;

/** Returns the fault for this request, if there is one, and reduces its remaining `times`. */
function takeFault(path: string, method: string) {
  const fault = state.faults.find(
    (candidate) =>
      matchesPath(candidate, path) &&
      (candidate.method ? candidate.method.toUpperCase() === method : method !== 'OPTIONS'),
  );
  if (!fault) return undefined;
  // The app retries a GET request once when the connection breaks. Both attempts count as one.
  fault.isToRepeat =
    (fault.drop || fault.lose) && method === 'GET' && SERVICE_PATH.test(path) && !fault.isToRepeat;
  if (!fault.isToRepeat && --fault.times <= 0) state.faults = state.faults.filter((one) => one !== fault);
  return fault;
}

/** Simulates failures. `send` passes a request to the back end again, as if it came from the app. */
export const injectFaults = (
  send: (request: Request, env: Env['Bindings']) => Response | Promise<Response>,
) =>
  createMiddleware<Env>(async (c, next) => {
    const fault = takeFault(c.req.path, c.req.method);
    if (!fault) return next();
    if (fault.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay));
    // The server turns this response into a broken connection.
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
      // The form is encoded again with a new boundary, so the old header is invalid.
      if (isForm) headers.delete('Content-Type');
      const body = isForm ? await c.req.formData() : await c.req.text();
      c.res = undefined;
      c.res = await send(new Request(url, { method, headers, body }), c.env);
      return;
    }
    if (!fault.status && fault.body === undefined) return next();
    const body = fault.body === undefined ? { message: 'SANDBOX_FAULT' } : fault.body;
    const status = (fault.status ?? 200) as ContentfulStatusCode;
    // A string simulates the HTML error page of a proxy.
    return typeof body === 'string' ? c.html(body, status) : c.json(body, status);
  });
