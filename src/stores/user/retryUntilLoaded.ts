import { sleep } from '@/lib/sleep';
import { loadWithRetry } from '@/services/onServiceBack';

const PAUSE_MS = 1000;

/**
 * Puts a question until it has an answer. Whoever waits here waits for two tries: a service that is down keeps nobody out,
 * and its answer is taken whenever it comes.
 */
export async function retryUntilLoaded(
  ask: () => Promise<boolean | undefined>,
  isWanted: () => boolean,
): Promise<void> {
  const load = async () => !isWanted() || (await ask()) !== false;
  if (await load()) return;
  await sleep(PAUSE_MS);
  await new Promise<void>((resolve) => void loadWithRetry(() => load().finally(resolve)));
}
