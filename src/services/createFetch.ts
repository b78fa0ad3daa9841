import { withQuery } from '@/lib/address';

const TIME_LIMIT_MS = 8000;

/** What a data hook's fetcher raises when the service answers with anything but success. */
export class HTTPException extends Error {
  override readonly name = 'HTTPException';
  constructor(
    readonly status: number,
    readonly statusText: string,
    /** The JSON body of the reply, or null. */
    readonly data: unknown,
  ) {
    super(`${status} ${statusText}`);
  }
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
  const isJson = reply.headers.get('content-type')?.includes('application/json');
  const data = isJson ? await reply.json() : null;
  if (!reply.ok) throw new HTTPException(reply.status, reply.statusText, data);
  if (isJson) return data;
  return reply.status === 204 ? null : reply.text();
}

/** Settles as the work does, or fails with the cancellation once time is up; the signal stops what can be stopped. */
async function withinTimeLimit<T>(work: (signal: AbortSignal) => Promise<T>): Promise<T> {
  const abort = new AbortController();
  const cancelled = new Promise<never>((_, fail) => {
    abort.signal.onabort = () => fail(abort.signal.reason);
  });
  const timer = setTimeout(() => abort.abort(), TIME_LIMIT_MS);
  try {
    return await Promise.race([work(abort.signal), cancelled]);
  } finally {
    clearTimeout(timer);
  }
}

/** Makes the fetcher of one service. It raises on failure and gives up after eight seconds, token and body included. */
export function createFetch(
  baseAddress: string,
  tokenSource?: () => Promise<string>,
  defaultHeaders: Record<string, string> = {},
): Fetcher {
  return <T>(path: string, init?: FetchInit | null, options?: FetchOptions | null) =>
    withinTimeLimit(async (signal) => {
      const headers = new Headers(defaultHeaders);
      for (const [name, value] of Object.entries(init?.headers ?? {})) headers.set(name, value);
      if (!options?.noDefaultHeader) headers.append('Content-Type', 'application/json');
      const token = options?.noToken ? undefined : await tokenSource?.();
      if (token) headers.append('Authorization', `Bearer ${token}`);
      // What concerns a user must not stay in the browser's cache after the sign-out.
      const request: RequestInit = { cache: 'no-store', ...init, headers, signal };
      return (await parseResponse(await fetch(baseAddress + path, request))) as T;
    });
}

/** The translation key inside a service's message "prefix: key", or nothing to show. */
export function getErrorMessage(error: unknown): string | null | undefined {
  const message = error instanceof HTTPException ? Object(error.data).message : undefined;
  return typeof message === 'string' ? message.split(':')[1]?.trim() : null;
}

/** The cache key of each page of a list; an empty address fetches nothing. */
export function generateGetKey(path: string, size: number): (page: number) => string {
  return (page) => (path ? withQuery(path, { page, size }) : '');
}
