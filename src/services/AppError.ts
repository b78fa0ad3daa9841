import { isSessionExpired } from './request';

interface FailedReply {
  status: number;
  headers: Record<string, string>;
  data: unknown;
}

interface ErrorCause {
  endpoint?: string;
  code?: string;
  message?: string;
  response?: FailedReply;
  [detail: string]: unknown;
}

/** A failure as a value: what a store gets in place of a reply. `__e__` says why, `status` what the service answered. */
export class ErrorValue extends Error {
  constructor(
    readonly __e__: ErrorCause = {},
    readonly status?: number,
    options?: ErrorOptions,
  ) {
    super(__e__.message ?? __e__.code, options);
  }

  /** The cause's code: the service's own, or the transport's, such as "ECONNABORTED". */
  get code(): string | undefined {
    return this.__e__.code;
  }
}

export const isError = (value: unknown): value is ErrorValue => value instanceof ErrorValue;

export const AppError = {
  check: isError,
  create: (cause?: ErrorCause, status?: number): ErrorValue => new ErrorValue(cause, status),
  /** Reports a call made with an argument of the wrong kind. */
  type: (storeName: string, method: string): ErrorValue =>
    new ErrorValue({ code: 'WRONG_ARGUMENT', storeName, method }),
};

const PREFIX = 'Server.';

const textOf = (value: unknown): string | undefined =>
  typeof value === 'string' && value ? value : undefined;

/** The message id of a failure, "Server." followed by the service's text; of a plain failure body its own message. */
export function errorMessage(failure: unknown): string | undefined {
  return textOf(isError(failure) ? failure.__e__.message : Object(failure).message);
}

/** The service's own text of a failure, such as "USER_EMAIL_NOT_VERIFIED_YET". Some refusals have it as their code alone. */
export function serverMessage(failure: unknown): string | undefined {
  const isOfTransport = isError(failure) && failure.status === undefined;
  const message = errorMessage(failure) ?? (isOfTransport ? undefined : textOf(Object(failure).code));
  return message?.startsWith(PREFIX) ? message.slice(PREFIX.length) : message;
}

export const fromServer = (text: unknown): string => PREFIX + String(text);

/** Offered to features that send requests of their own: the failure of a reply that refuses as there were too many. */
export const rateLimitError = (reply: FailedReply): ErrorValue => new ErrorValue({ response: reply }, 429);

/** True when the service refused because of too many requests, however the failure reached the caller. */
export function isRateLimited(failure: unknown): boolean {
  return Object(failure).status === 429;
}

/** Handles a failure as a value: [failure, nothing] or [nothing, result]. */
export async function toResult<T>(promise: Promise<T>): Promise<[unknown, undefined] | [undefined, T]> {
  try {
    return [undefined, await promise];
  } catch (failure) {
    return [failure ?? new Error('Failed without a reason'), undefined];
  }
}

export type FailureKind = 'unauthorised' | 'outdated' | 'busy' | 'refused' | 'unanswered' | 'overtaken';

/** What the browsers say when a part of the app's own code or style doesn't come. */
const MISSING_FILE = /dynamically imported module|Importing a module script failed|Unable to preload CSS/i;

/**
 * What a failure means, whatever its class:
 * - unauthorised: the session is over
 * - outdated: a file of this build is gone, because a newer one is published
 * - busy: the service is asked too often, and didn't look at the matter
 * - refused: the service said no
 * - unanswered: network, time-out or a broken service, so the outcome of a change is open
 * - overtaken: somebody else is signed in by now, or has left what was pressed, so there is nothing to say
 */
export function failureKind(failure: unknown): FailureKind {
  const { status, code, message } = Object(failure);
  if (code === 'OVERTAKEN') return 'overtaken';
  if (isSessionExpired(failure)) return 'unauthorised';
  if (status === 429) return 'busy';
  if (typeof status === 'number') return status >= 500 ? 'unanswered' : 'refused';
  // Offline a file doesn't come either, but is still there.
  if (MISSING_FILE.test(message)) return navigator.onLine ? 'outdated' : 'unanswered';
  // A reply 2xx that carries an error has a message of the service, but no status.
  return isError(failure) && failure.__e__.message ? 'refused' : 'unanswered';
}
