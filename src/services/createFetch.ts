import { withQuery } from '@/lib/urls';
import { request } from './request';
import { readJson, UnsuccessfulResponse } from './UnsuccessfulResponse';

export class HTTPException extends UnsuccessfulResponse {
  override readonly name = 'HTTPException';
}

export interface FetchOptions {
  noToken?: boolean;
  noDefaultHeader?: boolean;
}

type FetchInit = Omit<RequestInit, 'headers' | 'signal'> & { headers?: Record<string, string> };

export type Fetcher = <T = unknown>(
  path: string,
  init?: FetchInit | null,
  options?: FetchOptions | null,
) => Promise<T>;

export async function parseResponse(response: Response): Promise<unknown> {
  const { isJson, data } = await readJson(response, HTTPException);
  return isJson || response.status === 204 ? data : response.text();
}

/** Shorter than the default: data hooks show the error early and retry by themselves. */
const READ_TIMEOUT_MS = 8000;

/** Creates the fetcher of one service. Fetchers throw on failure. */
export function createFetch(
  baseUrl: string,
  tokenSource?: () => Promise<string>,
  defaultHeaders: Record<string, string> = {},
): Fetcher {
  return <T>(path: string, init?: FetchInit | null, options?: FetchOptions | null) => {
    const { headers: requestHeaders = {}, ...rest } = init ?? {};
    return request({
      ...rest,
      url: baseUrl + path,
      token: tokenSource && !options?.noToken ? undefined : null,
      tokenSource,
      headers(token) {
        const headers = new Headers(defaultHeaders);
        for (const [name, value] of Object.entries(requestHeaders)) headers.set(name, value);
        if (!options?.noDefaultHeader) headers.append('Content-Type', 'application/json');
        if (token) headers.append('Authorization', `Bearer ${token}`);
        return headers;
      },
      read: (response) => parseResponse(response) as Promise<T>,
      readTimeoutMs: READ_TIMEOUT_MS,
    });
  };
}

/**
 * Public API for features: the translation key in a message like "prefix: key", undefined for other
 * messages, or null without a message.
 */
export function getErrorMessage(error: unknown): string | null | undefined {
  const message = error instanceof HTTPException ? Object(error.data).message : undefined;
  return typeof message === 'string' ? message.split(':')[1]?.trim() : null;
}

/**
 * Returns a function that builds the cache key of a page of a list. If `path` is empty, so is the key, and
 * nothing is fetched.
 */
export function generateGetKey(path: string, size: number): (page: number) => string {
  return (page) => (path ? withQuery(path, { page, size }) : '');
}
