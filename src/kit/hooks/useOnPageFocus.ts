import { useEffect, useEffectEvent } from 'react';
import { onPageFocus } from '@/device/onPageFocus';

/** Calls back whenever the user returns to the page. Its data may have changed in the meantime. */
export function useOnPageFocus(onFocus: () => unknown): void {
  const handleFocus = useEffectEvent(() => void onFocus());
  useEffect(() => onPageFocus(() => handleFocus()), []);
}
