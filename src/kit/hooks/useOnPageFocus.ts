import { useEffect, useEffectEvent } from 'react';
import { onPageFocus } from '@/device/onPageFocus';

/** Runs whenever somebody looks at the page again. Much may have happened meanwhile, of which it doesn't hear. */
export function useOnPageFocus(look: () => unknown): void {
  const lookAgain = useEffectEvent(() => void look());
  useEffect(() => onPageFocus(() => lookAgain()), []);
}
