import { useEffect, useEffectEvent } from 'react';
import { onServiceBack } from '@/services/onServiceBack';

/** Calls `load` once the service that caused `failure` responds again. See `onServiceBack`. */
export function useOnServiceBack(failure: unknown, load?: () => unknown): void {
  const loadAgain = useEffectEvent(() => void load?.());
  const isWanted = load !== undefined;
  useEffect(() => (isWanted ? onServiceBack(failure, loadAgain) : undefined), [failure, isWanted]);
}
