import { request } from './request';
import { session } from './session';
import { settings } from './settings';
import { readJson, UnsuccessfulResponse } from './UnsuccessfulResponse';

export class LegacyFetchException extends UnsuccessfulResponse {
  override readonly name = 'LegacyFetchException';
}

export const currentToken = (): string => session.token;

const send = (
  url: string,
  scheme: string,
  { headers: callerHeaders, signal: _, ...init }: RequestInit = {},
) =>
  request({
    ...init,
    url,
    headers(token) {
      const headers = new Headers(callerHeaders);
      if (token && !headers.has('Authorization')) headers.set('Authorization', scheme + token);
      return headers;
    },
    read: async (response) => (await readJson(response, LegacyFetchException)).data,
  });

/**
 * The older API for requests. Its only default header is the session's token, which the network service gets
 * without "Bearer". Returns null if the response isn't JSON.
 */
export const legacyFetch = {
  /** The paths of `ums` and `financial` have no leading "/". */
  ums: (path: string, init?: RequestInit) => send(settings.UMS + path, 'Bearer ', init),
  financial: (path: string, init?: RequestInit) => send(settings.FINANCIAL + path, 'Bearer ', init),
  network: (path: string, init?: RequestInit) => send(settings.NETWORK.replace(/\/$/, '') + path, '', init),
};
