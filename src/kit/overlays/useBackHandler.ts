import { useEffect, useEffectEvent } from 'react';
import { addBackHandler } from '@/device/backHandlers';

/**
 * Closes an open element by the phone's back gesture. `onBack` returns false if the element has to stay open.
 */
export function useBackHandler(isOpen: boolean, onBack: () => unknown): void {
  const close = useEffectEvent(onBack);
  useEffect(() => (isOpen ? addBackHandler(() => close()) : undefined), [isOpen]);
}
