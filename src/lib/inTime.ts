import { sleep } from './sleep';

/** How long the app waits for what it could do without. */
export const PATIENCE_MS = 8000;

/** What an answer brings in time, or nothing. */
export const inTime = <Answer>(answer: Promise<Answer>, ms = PATIENCE_MS): Promise<Answer | undefined> =>
  Promise.race([answer, sleep(ms).then(() => undefined)]);
