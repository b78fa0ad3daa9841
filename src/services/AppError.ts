import { isSessionExpired } from './request';

interface ErrorResponse {
  status: number;
  headers: Record<string, string>;
  data: unknown;
}

interface ErrorCause {
  endpoint?: string;
  code?: string;
  message?: string;
  response?: ErrorResponse;
  [detail: string]: unknown;
}

/**
 * A failure returned instead of a response. `__e__` has the details, `status` is the HTTP status. It
 * is undefined without a response, and if the service sent the error with status 200.
 */
export class ErrorValue extends Error {
  constructor(
    readonly __e__: ErrorCause = {},
    readonly status?: number,
    options?: ErrorOptions,
  ) {
    super(__e__.message ?? __e__.code, options);
  }

  /** Error code of the service or of the failed connection, e.g. "ECONNABORTED". */
  get code(): string | undefined {
    return this.__e__.code;
  }
}

export const isError = (value: unknown): value is ErrorValue => value instanceof ErrorValue;

export const AppError = {
  check: isError,
  create: (cause?: ErrorCause, status?: number): ErrorValue => new ErrorValue(cause, status),
  /** Creates the error for a call with an argument of the wrong type. */
  type: (storeName: string, method: string): ErrorValue =>
    new ErrorValue({ code: 'WRONG_ARGUMENT', storeName, method }),
};

const PREFIX = 'Server.';

const nonEmptyString = (value: unknown): string | undefined =>
  typeof value === 'string' && value ? value : undefined;

/**
 * The message of a failure: "Server." and the service's text for an `ErrorValue`, otherwise the plain
 * `message`.
 */
export function errorMessage(failure: unknown): string | undefined {
  return nonEmptyString(isError(failure) ? failure.__e__.message : Object(failure).message);
}

/**
 * The service's text without the prefix, e.g. "USER_EMAIL_NOT_VERIFIED_YET". Falls back to the code, as some
 * refusals have no message.
 */
export function serverMessage(failure: unknown): string | undefined {
  // Errors sent with status 200 have no `status` either, but always a message.
  const isConnectionError = isError(failure) && failure.status === undefined;
  const message =
    errorMessage(failure) ?? (isConnectionError ? undefined : nonEmptyString(Object(failure).code));
  return message?.startsWith(PREFIX) ? message.slice(PREFIX.length) : message;
}

export const addServerPrefix = (text: unknown): string => PREFIX + String(text);

/** Public API for features that send their own requests: the error for a response with status 429. */
export const rateLimitError = (response: ErrorResponse): ErrorValue =>
  new ErrorValue({ response: response }, 429);

export function isRateLimited(failure: unknown): boolean {
  return Object(failure).status === 429;
}

/** Returns `[error, undefined]` or `[undefined, result]` instead of throwing. */
export async function toResult<T>(promise: Promise<T>): Promise<[unknown, undefined] | [undefined, T]> {
  try {
    return [undefined, await promise];
  } catch (failure) {
    return [failure ?? new Error('Unknown error'), undefined];
  }
}

export type FailureKind = 'unauthorised' | 'outdated' | 'busy' | 'refused' | 'unanswered' | 'overtaken';

/** Browsers' messages for a script or style sheet of the app that can't be loaded. */
const MISSING_FILE = /dynamically imported module|Importing a module script failed|Unable to preload CSS/i;

/**
 * Kind of a failure, whatever its class:
 * - unauthorised: the session has expired
 * - outdated: a file of this build no longer exists, as a newer version is published
 * - busy: too many requests (429); the service didn't process this one
 * - refused: the service rejected the request
 * - unanswered: network error, timeout or 5xx, so it is unknown whether a change was made
 * - overtaken: the user has signed out or another one has signed in, so no message should show
 */
export function failureKind(failure: unknown): FailureKind {
  const { status, code, message } = Object(failure);
  if (code === 'OVERTAKEN') return 'overtaken';
  if (isSessionExpired(failure)) return 'unauthorised';
  if (status === 429) return 'busy';
  if (typeof status === 'number') return status >= 500 ? 'unanswered' : 'refused';
  // While the device is offline, the file can't be loaded, but it may still exist.
  if (MISSING_FILE.test(message)) return navigator.onLine ? 'outdated' : 'unanswered';
  // Some errors come with status 200 and a message of the service.
  return isError(failure) && failure.__e__.message ? 'refused' : 'unanswered';
}
