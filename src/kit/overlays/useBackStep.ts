import { useEffect, useEffectEvent } from 'react';
import { addBackStep } from '@/device/backSteps';

/** Lets the phone's back gesture close what is open. `onBack` gives false where it has to stay open. */
export function useBackStep(isOpen: boolean, onBack: () => unknown): void {
  const close = useEffectEvent(onBack);
  useEffect(() => (isOpen ? addBackStep(() => close()) : undefined), [isOpen]);
}
