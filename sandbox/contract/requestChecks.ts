import { Hono } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { Env } from '../http.ts';
import { refuse } from '../refuse.ts';

/** Types of values. An id is a number or its digits. */
type Kind = 'string' | 'number' | 'boolean' | 'id' | 'array' | 'object' | 'file';

export interface AcceptedRequest {
  query?: string[];
  /**
   * Fields of the body, or the type of a body without fields. `{}` is an empty object; without it, no body is
   * needed.
   */
  body?: Kind | Record<string, Kind>;
  /** By default, JSON if there is a body. Some services want a type without a body, too. */
  type?: 'application/json' | 'text/plain' | 'multipart/form-data';
}

/** The requests that a service accepts, by method and path. */
export type AcceptedRequests = Record<string, AcceptedRequest>;

function kindOf(value: unknown): Kind {
  if (Array.isArray(value)) return 'array';
  return value instanceof File ? 'file' : (typeof value as Kind);
}

const isOfKind = (value: unknown, kind: Kind): boolean =>
  value === null || kindOf(value) === kind || (kind === 'id' && /^\d+$/.test(String(value)));

/** Returns the names of the values that a request shouldn't have, or that have the wrong type. */
function unexpectedFields(body: unknown, acceptedFields: Record<string, Kind>): string[] {
  if (kindOf(body) !== 'object') return ['body'];
  return Object.entries(body as object)
    .filter(
      ([name, value]) =>
        !Object.hasOwn(acceptedFields, name) || !isOfKind(value, acceptedFields[name] as Kind),
    )
    .map(([name]) => name);
}

const check = ({ query = [], body: requiredBody, type }: AcceptedRequest) =>
  createMiddleware<Env>(async (c, next) => {
    const { body } = c.var;
    const acceptedBody = requiredBody ?? {};
    if (requiredBody && body === '') refuse(400, 'MISSING_BODY');
    const unexpectedNames = Object.keys(c.req.query()).filter((name) => !query.includes(name));
    const sentType = c.req.header('Content-Type')?.split(';')[0];
    if ((body !== '' || type) && sentType !== (type ?? 'application/json'))
      refuse(415, `UNSUPPORTED_MEDIA_TYPE: ${sentType}`, 'UNSUPPORTED_MEDIA_TYPE');
    if (body !== '') {
      if (typeof acceptedBody === 'object') unexpectedNames.push(...unexpectedFields(body, acceptedBody));
      else if (!isOfKind(body, acceptedBody)) unexpectedNames.push('body');
    }
    if (unexpectedNames.length > 0) refuse(400, `UNEXPECTED_FIELDS: ${unexpectedNames}`, 'UNEXPECTED_FIELDS');
    await next();
  });

/** Refuses requests with other fields than the real service knows, so that tests of the app find them. */
export function requestChecks(accepted: AcceptedRequests): Hono<Env> {
  const checks = new Hono<Env>();
  for (const [call, request] of Object.entries(accepted)) {
    const [method = '', path = ''] = call.split(' ');
    checks.on(method, path, check(request));
  }
  return checks;
}
