import { useEffect, useEffectEvent } from 'react';
import { onServiceBack } from '@/services/onServiceBack';

/** Does once more what a service has left unanswered, as soon as it answers. See `onServiceBack`. */
export function useOnServiceBack(failure: unknown, load?: () => unknown): void {
  const loadAgain = useEffectEvent(() => void load?.());
  const isWanted = load !== undefined;
  useEffect(() => (isWanted ? onServiceBack(failure, loadAgain) : undefined), [failure, isWanted]);
}
