import { request } from './request';
import { session } from './session';
import { settings } from './settings';

/** What `legacyFetch` raises when a service answers with anything but success. */
export class LegacyFetchException extends Error {
  override readonly name = 'LegacyFetchException';
  constructor(
    readonly status: number,
    readonly statusText: string,
    readonly data: unknown,
  ) {
    super(`${status} ${statusText}`);
  }
}

export const currentToken = (): string => session.token;

async function read(reply: Response): Promise<unknown> {
  const isJson = reply.headers.get('content-type')?.includes('application/json');
  const data = isJson ? await reply.json() : null;
  if (!reply.ok) throw new LegacyFetchException(reply.status, reply.statusText, data);
  return data;
}

const ask = (address: string, scheme: string, { headers: own, signal: _, ...init }: RequestInit = {}) =>
  request({
    ...init,
    address,
    headers(token) {
      const headers = new Headers(own);
      if (token && !headers.has('Authorization')) headers.set('Authorization', scheme + token);
      return headers;
    },
    read,
  });

/**
 * The older way to ask. It adds the session's token, bare for the network service, and no other header. A reply without JSON
 * is null.
 */
export const legacyFetch = {
  /** Its paths begin without "/", as those of `financial`. */
  ums: (path: string, init?: RequestInit) => ask(settings.UMS + path, 'Bearer ', init),
  financial: (path: string, init?: RequestInit) => ask(settings.FINANCIAL + path, 'Bearer ', init),
  network: (path: string, init?: RequestInit) => ask(settings.NETWORK.replace(/\/$/, '') + path, '', init),
};
