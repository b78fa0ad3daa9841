import { useEffect, useEffectEvent } from 'react';
import { addBackStep, leavePage } from '@/device/backSteps';

/** Lets the phone's back gesture close what is open. The answer waits until the way back leads to the page itself. */
export function useBackStep(isOpen: boolean, onBack: () => void): () => Promise<void> {
  const close = useEffectEvent(onBack);
  useEffect(() => (isOpen ? addBackStep(() => close()) : undefined), [isOpen]);
  return () => leavePage(() => undefined);
}
