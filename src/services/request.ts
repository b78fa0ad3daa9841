import { dropNulls } from '@/lib/dropNulls';
import { firstScreen } from '@/lib/firstScreen';
import { isReadRequest } from './isReadRequest';
import { clearPrefetchedResponses, takePrefetchedResponse } from './prefetchedResponses';
import { getAuthorizationToken, session, userOf } from './session';
import { settings } from './settings';

/** Absent: the session's own. Null: none, as for what guests ask. */
export type Token = string | null | undefined;

export interface Call<Answer> extends Omit<RequestInit, 'headers' | 'signal'> {
  address: string;
  token?: Token;
  /** Where the session's token comes from. */
  tokenSource?: () => Promise<string>;
  /** Every service wants the token in its own form. */
  headers: (token: Token) => Headers;
  /** Gives what a reply says, or raises what the caller shall get as the failure. */
  read: (reply: Response) => Promise<Answer>;
  /** How long a reading is waited for, where that is less than for all others. */
  readingLimitMs?: number;
}

/** Slow services get through. But a connection can hang for ever. */
export const REQUEST_TIMEOUT_MS = 30_000;
const UPLOAD_LIMIT_MS = 2 * 60_000;

const limitOf = (body: unknown): number =>
  body instanceof FormData || body instanceof Blob ? UPLOAD_LIMIT_MS : REQUEST_TIMEOUT_MS;

const refusalListeners = new Set<() => void>();

/** Calls back when the session that the page holds turns out to be over; gives the way to stop it. */
export function onSessionRefused(listener: () => void): () => void {
  refusalListeners.add(listener);
  return () => refusalListeners.delete(listener);
}

/** Asks once more for what wasn't answered. */
export type Retry = () => Promise<unknown>;

/** With the question, if it was a reading: a change is nobody's but its caller's to repeat. */
const failuresOfRequests = new WeakMap<object, Retry | undefined>();
let lastUnanswered: Retry | undefined;
const failuresOfEndedSessions = new WeakSet<object>();

/** Whether it was a request that failed, and not the app itself. */
export const isRequestFailure = (failure: unknown): boolean => failuresOfRequests.has(Object(failure));

/** The reading that failed so, or the one left unanswered last where somebody only knows that something has failed. */
export const retryOf = (failure: unknown): Retry | undefined =>
  typeof failure !== 'object'
    ? lastUnanswered
    : (failuresOfRequests.get(Object(failure)) ?? failuresOfRequests.get(Object(Object(failure).cause)));

/** Somebody has got an answer to it, so that it stands for no failure that comes later. */
export function forgetRetry(question: Retry): void {
  if (lastUnanswered === question) lastUnanswered = undefined;
}

/** A no is an answer: asked once more, the service would say it again. */
function isRefusal(failure: unknown): boolean {
  const { status } = Object(failure);
  return status < 500 && status !== 429;
}

/** Whether a request failed because its session is over. A wrong password, or a matter not allowed, ends none. */
export const isSessionExpired = (failure: unknown): boolean => failuresOfEndedSessions.has(Object(failure));

const USER_RECORD = 'getUserInfo';
let lookForUser: Promise<boolean> | undefined;

/** One service may refuse whom the others know: whether the session is over, the user's own record says. */
async function isSessionOver(status: number, address: string): Promise<boolean> {
  if (address === settings.UMS + USER_RECORD) return status === 401 || status === 403;
  if (status !== 401) return false;
  lookForUser ??= request({
    address: settings.UMS + USER_RECORD,
    headers: (token) => new Headers({ Authorization: `Bearer ${token}` }),
    read: async ({ ok }) => ok || Promise.reject(new Error('The user is refused')),
  })
    .then(() => false, isSessionExpired)
    .finally(() => {
      lookForUser = undefined;
    });
  return lookForUser;
}

/** Another user is at the screen, or nobody: whatever the service says concerns neither. */
class OvertakenError extends Error {
  override readonly name = 'OvertakenError';
  readonly code = 'OVERTAKEN';
}

/** Whose call it is, once it goes out in the session's name: `left` fails as soon as somebody else is signed in. */
function followOwner() {
  let token = '';
  let hasChanged = false;
  let check = () => {};
  const left = new Promise<never>((_, fail) => {
    check = () => {
      if (hasChanged && token && userOf(token) !== userOf(session.token))
        fail(new OvertakenError('Asked by another user'));
    };
  });
  const stop = session.onChange(() => {
    hasChanged = true;
    check();
  });
  return {
    left,
    stop,
    get token() {
      return token;
    },
    set token(own: string) {
      token = own;
      check();
    },
  };
}

/**
 * The one road to the back end: every client, fetcher and helper stands on it. It always settles, and gives an answer only
 * to the user who asked. `again` is the question that this repeats.
 */
export async function request<Answer>(call: Call<Answer>, again?: Retry): Promise<Answer> {
  const { address, token, tokenSource = getAuthorizationToken, headers: headersFor, read, ...rest } = call;
  const { readingLimitMs, ...init } = rest;
  const isReading = isReadRequest(address, init.method);
  const control = new AbortController();
  const { signal } = control;
  const owner = followOwner();
  let status = 0;
  if (!isReading) clearPrefetchedResponses();

  const exchange = async (): Promise<Answer> => {
    const held = token === undefined ? await tokenSource() : session.token;
    const headers = headersFor(token === undefined ? held || undefined : token);
    if (held && headers.get('Authorization')?.endsWith(held)) owner.token = held;
    // What concerns a user must not stay in the browser's cache after the sign-out.
    const send = async () =>
      (isReading && (await takePrefetchedResponse(address, headers))) ||
      fetch(address, { cache: 'no-store', ...init, headers, signal });
    const reply = await send().catch((failure: unknown) => {
      // Connections break between two networks. A change may have arrived all the same: only its caller can tell.
      if (isReading && !signal.aborted) return send();
      throw failure;
    });
    status = reply.status;
    return read(reply).then(dropNulls);
  };

  const timeUp = new Promise<never>((_, fail) => {
    signal.onabort = () => fail(signal.reason);
  });
  const timer = setTimeout(() => control.abort(), (isReading && readingLimitMs) || limitOf(init.body));
  try {
    const answer = Promise.race([exchange(), timeUp, owner.left]);
    firstScreen.track(answer);
    return await answer;
  } catch (failure) {
    const question: Retry | undefined = isReading ? (again ?? (() => request(call, question))) : undefined;
    failuresOfRequests.set(Object(failure), question);
    if (question && !isRefusal(failure)) lastUnanswered = question;
    if (owner.token && (await isSessionOver(status, address))) {
      failuresOfEndedSessions.add(Object(failure));
      if (owner.token === session.token) for (const tell of refusalListeners) tell();
    }
    throw failure;
  } finally {
    clearTimeout(timer);
    owner.stop();
    // Nobody waits for a reading any more. A change is to be completed.
    if (isReading) control.abort();
  }
}
