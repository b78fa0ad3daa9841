import { sleep } from './sleep';

/** Timeout for responses that the app can do without. */
export const DEFAULT_TIMEOUT_MS = 8000;

/** Resolves to undefined if the promise takes longer than `ms`. */
export const withTimeout = <Value>(
  promise: Promise<Value>,
  ms = DEFAULT_TIMEOUT_MS,
): Promise<Value | undefined> => Promise.race([promise, sleep(ms).then(() => undefined)]);
