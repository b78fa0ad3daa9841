import { sleep } from '@/lib/sleep';

/** Repeats a request every second while it resolves to exactly false. Returns 0 when all attempts did. */
export async function retryWhileFalse<Answer>(load: () => Promise<Answer>, tries = 10): Promise<Answer | 0> {
  for (let left = tries; left > 0; left--) {
    const answer = await load();
    if (answer !== false) return answer;
    await sleep(1000);
  }
  return 0;
}
