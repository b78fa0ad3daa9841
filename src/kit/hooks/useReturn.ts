import { useEffect, useEffectEvent } from 'react';
import { onReturn } from '@/device/returns';

/** Runs whenever somebody looks at the page again. Much may have happened meanwhile, of which it doesn't hear. */
export function useReturn(look: () => unknown): void {
  const lookAgain = useEffectEvent(() => void look());
  useEffect(() => onReturn(() => lookAgain()), []);
}
