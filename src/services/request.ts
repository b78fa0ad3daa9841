import { dropNulls } from '@/lib/dropNulls';
import { firstScreen } from '@/lib/firstScreen';
import { isReadRequest } from './isReadRequest';
import { clearPrefetchedResponses, consumePrefetchedResponse } from './prefetchedResponses';
import { getAuthorizationToken, session, userOf } from './session';
import { settings } from './settings';

/** Undefined: the session's token. Null: no token, e.g. for guests. */
export type Token = string | null | undefined;

export interface Call<Result> extends Omit<RequestInit, 'headers' | 'signal'> {
  url: string;
  token?: Token;
  tokenSource?: () => Promise<string>;
  /** Builds the headers: each service expects the token in its own format. */
  headers: (token: Token) => Headers;
  /** Reads the response. Throws the error that the caller of `request` gets. */
  read: (response: Response) => Promise<Result>;
  /** Timeout of read requests, if shorter than the default. */
  readTimeoutMs?: number;
}

/** Long enough for slow services; a broken connection can hang forever. */
export const REQUEST_TIMEOUT_MS = 30_000;
const UPLOAD_TIMEOUT_MS = 2 * 60_000;

const timeoutOf = (body: unknown): number =>
  body instanceof FormData || body instanceof Blob ? UPLOAD_TIMEOUT_MS : REQUEST_TIMEOUT_MS;

const refusalListeners = new Set<() => void>();

/**
 * Calls the listener when the services refuse the current session's token. Returns a function to unsubscribe.
 */
export function onSessionRefused(listener: () => void): () => void {
  refusalListeners.add(listener);
  return () => refusalListeners.delete(listener);
}

export type Retry = () => Promise<unknown>;

/**
 * All failures of requests, with their retries. Undefined for changes, which only their callers may retry.
 */
const requestFailures = new WeakMap<object, Retry | undefined>();
let lastUnansweredRead: Retry | undefined;
const expiredSessionFailures = new WeakSet<object>();

export const isRequestFailure = (failure: unknown): boolean => requestFailures.has(Object(failure));

/**
 * Returns the retry of the read request behind a failure. If `failure` isn't an object, returns that of the
 * last read request without a response.
 */
export const retryOf = (failure: unknown): Retry | undefined =>
  typeof failure !== 'object'
    ? lastUnansweredRead
    : (requestFailures.get(Object(failure)) ?? requestFailures.get(Object(Object(failure).cause)));

/** Called when a retry has got a response, so that it isn't used for later failures. */
export function forgetRetry(retry: Retry): void {
  if (lastUnansweredRead === retry) lastUnansweredRead = undefined;
}

/** Whether the service refused the request, so that a retry would fail too. */
function isRefusal(failure: unknown): boolean {
  const { status } = Object(failure);
  return status < 500 && status !== 429;
}

/**
 * Whether a request failed because the session has expired. A wrong password or a forbidden action doesn't
 * count.
 */
export const isSessionExpired = (failure: unknown): boolean => expiredSessionFailures.has(Object(failure));

const USER_INFO_PATH = 'getUserInfo';
let sessionCheck: Promise<boolean> | undefined;

/**
 * One service may refuse a token that the others accept, so the user's own record decides whether the session
 * is over.
 */
async function isSessionOver(status: number, url: string): Promise<boolean> {
  if (url === settings.UMS + USER_INFO_PATH) return status === 401 || status === 403;
  if (status !== 401) return false;
  sessionCheck ??= request({
    url: settings.UMS + USER_INFO_PATH,
    headers: (token) => new Headers({ Authorization: `Bearer ${token}` }),
    read: async ({ ok }) => ok || Promise.reject(new Error('Session rejected')),
  })
    .then(() => false, isSessionExpired)
    .finally(() => {
      sessionCheck = undefined;
    });
  return sessionCheck;
}

/** Whether a firewall or proxy answered with a page of its own. These often have status 200, too. */
async function isForeignPage(response: Response): Promise<boolean> {
  if (!response.ok || !response.headers.get('content-type')?.includes('text/html')) return false;
  return /^\s*<(!doctype|html)/i.test(await response.clone().text());
}

/** Another user has signed in, or the user has signed out, so the response must not be shown. */
class OvertakenError extends Error {
  override readonly name = 'OvertakenError';
  readonly code = 'OVERTAKEN';
}

/**
 * Watches who is signed in during a request that carries the session's token: `userChanged` rejects once it
 * is another user, or none.
 */
function watchUser() {
  let token = '';
  let hasChanged = false;
  let check = () => {};
  const userChanged = new Promise<never>((_, reject) => {
    check = () => {
      if (hasChanged && token && userOf(token) !== userOf(session.token))
        reject(new OvertakenError('Another user has signed in'));
    };
  });
  const stop = session.onChange(() => {
    hasChanged = true;
    check();
  });
  return {
    userChanged,
    stop,
    get token() {
      return token;
    },
    set token(newToken: string) {
      token = newToken;
      check();
    },
  };
}

/**
 * Sends every request to the back end, for all clients and fetchers. It always settles, and only returns a
 * response to the user who sent the request. `existingRetry` is set when the request is a retry.
 */
export async function request<Result>(call: Call<Result>, existingRetry?: Retry): Promise<Result> {
  const { url, token, tokenSource = getAuthorizationToken, headers: headersFor, read, ...rest } = call;
  const { readTimeoutMs, ...init } = rest;
  const isRead = isReadRequest(url, init.method);
  const controller = new AbortController();
  const { signal } = controller;
  const userWatch = watchUser();
  let status = 0;
  if (!isRead) clearPrefetchedResponses();

  const exchange = async (): Promise<Result> => {
    const sessionToken = token === undefined ? await tokenSource() : session.token;
    const headers = headersFor(token === undefined ? sessionToken || undefined : token);
    if (sessionToken && headers.get('Authorization')?.endsWith(sessionToken)) userWatch.token = sessionToken;
    const send = async () =>
      (isRead && (await consumePrefetchedResponse(url, headers))) ||
      // Not cached, as the user's data must not stay in the browser after the sign-out.
      fetch(url, { cache: 'no-store', ...init, headers, signal });
    const response = await send().catch((failure: unknown) => {
      // Connections break when the device switches networks. A change may have reached the service, so only
      // its caller may retry it.
      if (isRead && !signal.aborted) return send();
      throw failure;
    });
    status = response.status;
    if (await isForeignPage(response)) throw new Error('Another server answered');
    return read(response).then(dropNulls);
  };

  const timedOut = new Promise<never>((_, reject) => {
    signal.onabort = () => reject(signal.reason);
  });
  const timer = setTimeout(() => controller.abort(), (isRead && readTimeoutMs) || timeoutOf(init.body));
  try {
    const response = Promise.race([exchange(), timedOut, userWatch.userChanged]);
    firstScreen.track(response);
    return await response;
  } catch (failure) {
    const retry: Retry | undefined = isRead ? (existingRetry ?? (() => request(call, retry))) : undefined;
    requestFailures.set(Object(failure), retry);
    if (retry && !isRefusal(failure)) lastUnansweredRead = retry;
    if (userWatch.token && (await isSessionOver(status, url))) {
      expiredSessionFailures.add(Object(failure));
      if (userWatch.token === session.token) for (const listener of refusalListeners) listener();
    }
    throw failure;
  } finally {
    clearTimeout(timer);
    userWatch.stop();
    // Cancels a read request that is still running after the sign-out. A change goes on.
    if (isRead) controller.abort();
  }
}
