import { useEffect, useEffectEvent, useRef } from 'react';
import { addBackStep } from './backStep';

/**
 * Lets the phone's back gesture close what is open. Whoever closes it to go elsewhere waits for the answer first, or
 * the way back would lead over the closed thing.
 */
export function useBackStep(isOpen: boolean, onBack: () => void): () => Promise<void> {
  const remove = useRef<() => Promise<void>>(undefined);
  const close = useEffectEvent(onBack);

  useEffect(() => {
    if (!isOpen) return undefined;
    remove.current = addBackStep(() => close());
    return () => void remove.current?.();
  }, [isOpen]);

  return async () => remove.current?.();
}
