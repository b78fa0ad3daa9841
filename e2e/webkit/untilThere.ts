import { setTimeout as sleep } from 'node:timers/promises';
import { isOfPageBefore } from './Driver';

/** As long as in the other browsers. */
const PATIENCE_MS = 30_000;
const PAUSE_MS = 50;

/** Why something isn't yet as it is wanted. */
export class NotYet extends Error {}

/** Asks again until there is an answer. A page that goes meanwhile gives none. */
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
