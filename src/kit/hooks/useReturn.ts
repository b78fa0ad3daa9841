import { useEffect, useEffectEvent } from 'react';

/** Runs whenever somebody comes back to the page. Much may have happened meanwhile, of which a hidden page doesn't hear. */
export function useReturn(look: () => unknown): void {
  const onReturn = useEffectEvent(() => {
    if (document.visibilityState === 'visible') look();
  });
  useEffect(() => {
    const listen = () => onReturn();
    document.addEventListener('visibilitychange', listen);
    return () => document.removeEventListener('visibilitychange', listen);
  }, []);
}
