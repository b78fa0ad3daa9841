import { useEffect, useEffectEvent } from 'react';
import { onPageFocus } from '@/device/onPageFocus';

/** Calls back whenever the user returns to the page. Its data may have changed in the meantime. */
export function useOnPageFocus(look: () => unknown): void {
  const lookAgain = useEffectEvent(() => void look());
  useEffect(() => onPageFocus(() => lookAgain()), []);
}
