import { type RefObject, useLayoutEffect, useState } from 'react';

/** Whether to render an element: a closed one stays mounted until its exit animations have finished. */
export function usePresence(isOpen: boolean, element: RefObject<Element | null>): boolean {
  const [isPresent, setPresent] = useState(isOpen);
  if (isOpen && !isPresent) setPresent(true);

  useLayoutEffect(() => {
    if (isOpen) return undefined;
    const animations = element.current?.getAnimations?.() ?? [];
    if (animations.length === 0) {
      setPresent(false);
      return undefined;
    }
    let isReopened = false;
    Promise.allSettled(animations.map(({ finished }) => finished)).then(() => {
      if (!isReopened) setPresent(false);
    });
    return () => {
      isReopened = true;
    };
  }, [isOpen, element]);

  return isOpen || isPresent;
}
