import { useEffect, useState } from 'react';
import { PATIENCE_MS } from '@/lib/inTime';

/** Whether something that a screen could do without has kept it waiting for long enough. */
export function useIsLate(isWaiting: boolean): boolean {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(setLate, PATIENCE_MS, true);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isLate;
}
