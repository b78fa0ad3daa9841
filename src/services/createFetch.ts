import { withQuery } from '@/lib/address';
import { request } from './request';
import { readJson, UnsuccessfulReply } from './UnsuccessfulReply';

/** What a data hook's fetcher raises. */
export class HTTPException extends UnsuccessfulReply {
  override readonly name = 'HTTPException';
}

export interface FetchOptions {
  noToken?: boolean;
  noDefaultHeader?: boolean;
}

type FetchInit = Omit<RequestInit, 'headers' | 'signal'> & { headers?: Record<string, string> };

/** The caller names the reply that it expects. */
export type Fetcher = <T = unknown>(
  path: string,
  init?: FetchInit | null,
  options?: FetchOptions | null,
) => Promise<T>;

export async function parseResponse(reply: Response): Promise<unknown> {
  const { isJson, data } = await readJson(reply, HTTPException);
  return isJson || reply.status === 204 ? data : reply.text();
}

/** A data hook says soon that something doesn't come, and asks again by itself. */
const READING_LIMIT_MS = 8000;

/** Makes the fetcher of one service. It raises on failure. */
export function createFetch(
  baseAddress: string,
  tokenSource?: () => Promise<string>,
  defaultHeaders: Record<string, string> = {},
): Fetcher {
  return <T>(path: string, init?: FetchInit | null, options?: FetchOptions | null) => {
    const { headers: own = {}, ...rest } = init ?? {};
    return request({
      ...rest,
      address: baseAddress + path,
      token: tokenSource && !options?.noToken ? undefined : null,
      tokenSource,
      headers(token) {
        const headers = new Headers(defaultHeaders);
        for (const [name, value] of Object.entries(own)) headers.set(name, value);
        if (!options?.noDefaultHeader) headers.append('Content-Type', 'application/json');
        if (token) headers.append('Authorization', `Bearer ${token}`);
        return headers;
      },
      read: (reply) => parseResponse(reply) as Promise<T>,
      readingLimitMs: READING_LIMIT_MS,
    });
  };
}

/** Offered to features: the translation key inside a service's message "prefix: key", or nothing to show. */
export function getErrorMessage(error: unknown): string | null | undefined {
  const message = error instanceof HTTPException ? Object(error.data).message : undefined;
  return typeof message === 'string' ? message.split(':')[1]?.trim() : null;
}

/** The cache key of each page of a list; an empty address fetches nothing. */
export function generateGetKey(path: string, size: number): (page: number) => string {
  return (page) => (path ? withQuery(path, { page, size }) : '');
}
