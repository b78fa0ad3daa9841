import { sleepUntilOnline } from './sleepUntilOnline';

const FIRST_DELAY_MS = 1000;
const MAX_DELAY_MS = 30_000;

/**
 * Repeats a request with exponential back-off until it resolves to a truthy value.
 * Returns a function that stops the retries.
 */
export function retryUntilAnswered<Data>(
  request: () => Promise<Data | false | undefined>,
  onResponse?: (response: Data) => void,
): () => void {
  let isActive = true;
  const run = async () => {
    for (let ms = FIRST_DELAY_MS; isActive; ms = Math.min(2 * ms, MAX_DELAY_MS)) {
      const response = await request().catch(console.warn);
      if (response && isActive) onResponse?.(response);
      if (response) return;
      await sleepUntilOnline(ms);
    }
  };
  void run();
  return () => {
    isActive = false;
  };
}
