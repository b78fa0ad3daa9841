import { useRef, useState } from 'react';

type Action<Args extends unknown[]> = ((...args: Args) => unknown) | undefined;

/**
 * Prevents an action from being started again while it is running, e.g. by the Enter key after a click. Logs
 * errors.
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
