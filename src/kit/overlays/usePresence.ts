import { type RefObject, useLayoutEffect, useState } from 'react';

/** Whether something that was closed is still to be drawn: it stays until its own leaving movement has ended. */
export function usePresence(isOpen: boolean, element: RefObject<Element | null>): boolean {
  const [isPresent, setPresent] = useState(isOpen);
  if (isOpen && !isPresent) setPresent(true);

  useLayoutEffect(() => {
    if (isOpen) return undefined;
    const movements = element.current?.getAnimations?.() ?? [];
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
