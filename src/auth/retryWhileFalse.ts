import { sleep } from '@/lib/sleep';

/**
 * Repeats a request every second until it resolves to something other than false. Returns 0 after the last
 * attempt.
 */
export async function retryWhileFalse<Result>(load: () => Promise<Result>, tries = 10): Promise<Result | 0> {
  for (let left = tries; left > 0; left--) {
    const response = await load();
    if (response !== false) return response;
    await sleep(1000);
  }
  return 0;
}
