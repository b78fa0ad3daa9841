import { useRef, useState } from 'react';

type Action<Args extends unknown[]> = ((...args: Args) => unknown) | undefined;

/**
 * Runs an action once at a time, whether started by its button, the Enter key or both. Logs errors; the
 * action can then be started again.
 */
export function useAction<Args extends unknown[]>(action: Action<Args>) {
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);

  const run = async (...args: Args): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      const result = action?.(...args);
      // Synchronous actions show no progress.
      if (result instanceof Promise) {
        setBusy(true);
        await result;
      }
    } catch (failure) {
      console.error(failure);
    }
    isRunning.current = false;
    setBusy(false);
  };

  return { run, isBusy };
}
