import { type RefObject, useLayoutEffect, useState } from 'react';

/** Whether something that was closed is still to be drawn: it stays until its own leaving movement has ended. */
export function usePresence(isOpen: boolean, element: RefObject<Element | null>): boolean {
  const [isPresent, setPresent] = useState(isOpen);
  if (isOpen && !isPresent) setPresent(true);

  useLayoutEffect(() => {
    if (isOpen) return undefined;
    const all = element.current?.getAnimations?.() ?? [];
    const movements = all.filter(({ playState }) => playState === 'running');
    if (movements.length === 0) {
      setPresent(false);
      return undefined;
    }
    let isReopened = false;
    Promise.allSettled(movements.map(({ finished }) => finished)).then(() => {
      if (!isReopened) setPresent(false);
    });
    return () => {
      isReopened = true;
    };
  }, [isOpen, element]);

  return isOpen || isPresent;
}
