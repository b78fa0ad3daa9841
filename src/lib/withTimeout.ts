import { sleep } from './sleep';

/** How long the app waits for what it could do without. */
export const DEFAULT_TIMEOUT_MS = 8000;

/** What an answer brings in time, or nothing. */
export const withTimeout = <Answer>(
  answer: Promise<Answer>,
  ms = DEFAULT_TIMEOUT_MS,
): Promise<Answer | undefined> => Promise.race([answer, sleep(ms).then(() => undefined)]);
