import { sleepUntilOnline } from './sleepUntilOnline';

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

/**
 * For what a screen is of no use without: asks again, after longer and longer pauses, while the answer is a failure, false
 * or nothing. Gives the way to stop.
 */
export function retryUntilAnswered<Answer>(
  ask: () => Promise<Answer | false | undefined>,
  take?: (answer: Answer) => void,
): () => void {
  let isWanted = true;
  const run = async () => {
    for (let ms = FIRST_PAUSE_MS; isWanted; ms = Math.min(2 * ms, LONGEST_PAUSE_MS)) {
      const answer = await ask().catch(console.warn);
      if (answer && isWanted) take?.(answer);
      if (answer) return;
      await sleepUntilOnline(ms);
    }
  };
  void run();
  return () => {
    isWanted = false;
  };
}
