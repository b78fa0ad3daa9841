import { keepAsking } from '@/lib/keepAsking';

const MOST_TRIES = 2;

/**
 * Puts a question until it has an answer. Whoever waits here waits for two tries: a service that is down keeps nobody out,
 * and its answer is taken whenever it comes.
 */
export function untilKnown(
  ask: () => Promise<boolean | undefined>,
  isWanted: () => boolean,
): Promise<unknown> {
  return new Promise<void>((resolve) => {
    let tries = 0;
    keepAsking(async () => {
      const isSettled = !isWanted() || (await ask()) !== false;
      tries += 1;
      if (isSettled || tries === MOST_TRIES) resolve();
      return isSettled;
    });
  });
}
