import { sleep } from '@/lib/sleep';
import { loadWithRetry } from '@/services/onServiceBack';

const PAUSE_MS = 1000;

/**
 * Retries a request until the service responds. Resolves after the second attempt at the latest, so that an
 * outage doesn't block the start; later attempts continue in the background.
 */
export async function retryUntilLoaded(
  load: () => Promise<boolean | undefined>,
  isPresent: () => boolean,
): Promise<void> {
  const attempt = async () => !isPresent() || (await load()) !== false;
  if (await attempt()) return;
  await sleep(PAUSE_MS);
  await new Promise<void>((resolve) => void loadWithRetry(() => attempt().finally(resolve)));
}
