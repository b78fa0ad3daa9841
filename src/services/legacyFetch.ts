import { request } from './request';
import { session } from './session';
import { settings } from './settings';
import { readJson, UnsuccessfulReply } from './UnsuccessfulReply';

/** What `legacyFetch` raises. */
export class LegacyFetchException extends UnsuccessfulReply {
  override readonly name = 'LegacyFetchException';
}

export const currentToken = (): string => session.token;

const ask = (address: string, scheme: string, { headers: own, signal: _, ...init }: RequestInit = {}) =>
  request({
    ...init,
    address,
    headers(token) {
      const headers = new Headers(own);
      if (token && !headers.has('Authorization')) headers.set('Authorization', scheme + token);
      return headers;
    },
    read: async (reply) => (await readJson(reply, LegacyFetchException)).data,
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
