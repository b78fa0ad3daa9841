import { sleep } from '@/services/sleep';

/**
 * Repeats a question, a second apart, while its answer is exactly false, as long as a registration takes to be recorded.
 * After the last try it gives 0: the caller goes on, and the next start of the user asks again.
 */
export async function retryWhileFalse<Answer>(ask: () => Promise<Answer>, tries = 10): Promise<Answer | 0> {
  for (let left = tries; left > 0; left--) {
    const answer = await ask();
    if (answer !== false) return answer;
    await sleep(1000);
  }
  return 0;
}
