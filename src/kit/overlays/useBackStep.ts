import { useEffect, useEffectEvent } from 'react';
import { addBackStep } from '@/device/backSteps';

/** Lets the phone's back gesture close what is open. */
export function useBackStep(isOpen: boolean, onBack: () => void): void {
  const close = useEffectEvent(onBack);
  useEffect(() => (isOpen ? addBackStep(() => close()) : undefined), [isOpen]);
}
