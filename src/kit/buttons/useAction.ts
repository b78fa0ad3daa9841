import { useRef, useState } from 'react';

type Action<Args extends unknown[]> = ((...args: Args) => unknown) | undefined;

/**
 * Lets an action run once at a time, however it is started: by its button, the Enter key, or both. A failure is written
 * to the console; the action can then be tried again.
 */
export function useAction<Args extends unknown[]>(action: Action<Args>) {
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);

  const run = async (...args: Args): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      const answer = action?.(...args);
      // What is done at once shows no progress.
      if (answer instanceof Promise) {
        setBusy(true);
        await answer;
      }
    } catch (failure) {
      console.error(failure);
    }
    isRunning.current = false;
    setBusy(false);
  };

  return { run, isBusy };
}
