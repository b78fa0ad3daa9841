import { setTimeout as sleep } from 'node:timers/promises';
import { isNavigationError } from './Driver';

/** Same as Playwright's default timeout. */
const TIMEOUT_MS = 30_000;
const PAUSE_MS = 50;

/** Thrown by `attempt` to request another try. The message appears in the timeout error. */
export class NotReady extends Error {}

/** Retries until `attempt` returns a value, also while the page navigates. */
export async function retryUntilReady<Result>(
  description: string,
  attempt: () => Promise<Result>,
  ms = TIMEOUT_MS,
): Promise<Result> {
  const end = Date.now() + ms;
  for (;;) {
    try {
      return await attempt();
    } catch (failure) {
      if (!(failure instanceof NotReady) && !isNavigationError(failure)) throw failure;
      if (Date.now() > end)
        throw new Error(`Waited ${ms} ms for ${description}: ${(failure as Error).message}`);
    }
    await sleep(PAUSE_MS);
  }
}
