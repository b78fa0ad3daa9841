import { setTimeout as sleep } from 'node:timers/promises';
import { isOfPageBefore } from './Driver';

/** Same as Playwright's default timeout. */
const PATIENCE_MS = 30_000;
const PAUSE_MS = 50;

/** Thrown to try again. The message appears in the timeout error. */
export class NotYet extends Error {}

/** Retries until `ask` returns a value, also while the page navigates. */
export async function untilThere<Answer>(
  what: string,
  ask: () => Promise<Answer>,
  ms = PATIENCE_MS,
): Promise<Answer> {
  const end = Date.now() + ms;
  for (;;) {
    try {
      return await ask();
    } catch (failure) {
      if (!(failure instanceof NotYet) && !isOfPageBefore(failure)) throw failure;
      if (Date.now() > end) throw new Error(`Waited ${ms} ms for ${what}: ${(failure as Error).message}`);
    }
    await sleep(PAUSE_MS);
  }
}
