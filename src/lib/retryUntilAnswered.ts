import { sleepUntilOnline } from './sleepUntilOnline';

const FIRST_DELAY_MS = 1000;
const MAX_DELAY_MS = 30_000;

/**
 * Repeats a request with exponential back-off until it resolves to a truthy value.
 * Returns a function that stops the retries.
 */
export function retryUntilAnswered<Reply>(
  request: () => Promise<Reply | false | undefined>,
  onReply?: (reply: Reply) => void,
): () => void {
  let isActive = true;
  const run = async () => {
    for (let ms = FIRST_DELAY_MS; isActive; ms = Math.min(2 * ms, MAX_DELAY_MS)) {
      const reply = await request().catch(console.warn);
      if (reply && isActive) onReply?.(reply);
      if (reply) return;
      await sleepUntilOnline(ms);
    }
  };
  void run();
  return () => {
    isActive = false;
  };
}
