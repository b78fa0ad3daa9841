import { session } from './session';
import { settings } from './settings';

/**
 * The older fetch helpers. They raise, set no time limit and add no header of their own,
 * except that the network service gets the bare token.
 */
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

export const fetchUms = async (path: string, init?: RequestInit): Promise<unknown> =>
  read(await fetch(settings.UMS + path, init));

export const fetchFinancial = async (path: string, init?: RequestInit): Promise<unknown> =>
  read(await fetch(settings.FINANCIAL + path, init));

export async function fetchNetwork(path: string, init: RequestInit = {}): Promise<unknown> {
  const headers = new Headers(init.headers);
  headers.append('Authorization', currentToken());
  return read(await fetch(settings.NETWORK.replace(/\/$/, '') + path, { ...init, headers }));
}
