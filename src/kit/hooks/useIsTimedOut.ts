import { useEffect, useState } from 'react';
import { DEFAULT_TIMEOUT_MS } from '@/lib/withTimeout';

/** Whether something that a screen could do without has kept it waiting for long enough. */
export function useIsTimedOut(isWaiting: boolean): boolean {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(setLate, DEFAULT_TIMEOUT_MS, true);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isLate;
}
