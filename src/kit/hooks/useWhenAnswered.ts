import { useEffect, useEffectEvent } from 'react';
import { whenAnswered } from '@/services/whenAnswered';

/** Does once more what a service has left unanswered, as soon as it answers. See `whenAnswered`. */
export function useWhenAnswered(failure: unknown, load?: () => unknown): void {
  const loadAgain = useEffectEvent(() => void load?.());
  const isWanted = load !== undefined;
  useEffect(() => (isWanted ? whenAnswered(failure, loadAgain) : undefined), [failure, isWanted]);
}
