import { sleep } from '@/lib/sleep';

/** Repeats a question, a second apart, while its answer is exactly false. Gives 0 when no try brought another one. */
export async function retryWhileFalse<Answer>(ask: () => Promise<Answer>, tries = 10): Promise<Answer | 0> {
  for (let left = tries; left > 0; left--) {
    const answer = await ask();
    if (answer !== false) return answer;
    await sleep(1000);
  }
  return 0;
}
