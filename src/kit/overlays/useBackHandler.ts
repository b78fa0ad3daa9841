import { useEffect, useEffectEvent } from 'react';
import { addBackHandler } from '@/device/backHandlers';

/** Lets the phone's back gesture close what is open. `onBack` gives false where it has to stay open. */
export function useBackHandler(isOpen: boolean, onBack: () => unknown): void {
  const close = useEffectEvent(onBack);
  useEffect(() => (isOpen ? addBackHandler(() => close()) : undefined), [isOpen]);
}
