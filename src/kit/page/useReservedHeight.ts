import { type RefObject, useEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import './useReservedHeight.css';

const isFilled = (place: Element) => [...place.children].some(({ clientHeight }) => clientHeight > 0);

/**
 * The height that a place keeps for what comes late, so that nothing moves by it. What was expected may not come, as a
 * promotion that has ended: its room goes as soon as nobody sees it go. With "data-room" the place shows that it waits.
 */
export function useReservedHeight(place: RefObject<HTMLElement | null>, expected: number | undefined) {
  const [isGone, setGone] = useState(false);
  const room = isGone ? undefined : expected;

  useEffect(() => {
    if (!room) return undefined;
    const look = () => {
      const { current: element } = place;
      if (!element || isFilled(element)) return;
      const { top, bottom, height } = element.getBoundingClientRect();
      const isAbove = bottom <= 0;
      if (!isAbove && top < window.innerHeight && !document.hidden) return;
      flushSync(() => setGone(true));
      // Other browsers keep by themselves what is in sight where it is.
      if (isAbove && !CSS.supports('overflow-anchor', 'auto')) window.scrollBy(0, -height);
    };
    window.addEventListener('scroll', look, { capture: true, passive: true });
    // Whoever comes back to the app takes aim anew.
    document.addEventListener('visibilitychange', look);
    return () => {
      window.removeEventListener('scroll', look, true);
      document.removeEventListener('visibilitychange', look);
    };
  }, [place, room]);

  return room;
}
