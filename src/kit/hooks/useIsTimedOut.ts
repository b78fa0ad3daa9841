import { useEffect, useState } from 'react';
import { DEFAULT_TIMEOUT_MS } from '@/lib/withTimeout';

/** Whether optional data have taken too long, so that the screen should continue without them. */
export function useIsTimedOut(isWaiting: boolean): boolean {
  const [isTimedOut, setTimedOut] = useState(false);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(setTimedOut, DEFAULT_TIMEOUT_MS, true);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isTimedOut;
}
