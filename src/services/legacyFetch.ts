import { request } from './request';
import { session } from './session';
import { settings } from './settings';

/** What the older fetch helpers raise. They add the session's token, which the network service wants bare, and no other header. */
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

export const fetchUms = (path: string, init?: RequestInit) => ask(settings.UMS + path, 'Bearer ', init);

export const fetchFinancial = (path: string, init?: RequestInit) =>
  ask(settings.FINANCIAL + path, 'Bearer ', init);

export const fetchNetwork = (path: string, init?: RequestInit) =>
  ask(settings.NETWORK.replace(/\/$/, '') + path, '', init);
