import { sleep } from '@/lib/sleep';

/** Repeats a request every second while it resolves to exactly false. Returns 0 when all attempts did. */
export async function retryWhileFalse<Result>(load: () => Promise<Result>, tries = 10): Promise<Result | 0> {
  for (let left = tries; left > 0; left--) {
    const reply = await load();
    if (reply !== false) return reply;
    await sleep(1000);
  }
  return 0;
}
