import { type RefObject, useEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import './useReservedHeight.css';

const isFilled = (container: Element) => [...container.children].some(({ clientHeight }) => clientHeight > 0);

/**
 * Height to reserve for content that loads late, so that it moves nothing. If the content doesn't appear,
 * e.g. because a promotion has ended, the space is released as soon as it is out of view. To show a
 * placeholder in it, set the attribute `data-room` on the container.
 */
export function useReservedHeight(
  container: RefObject<HTMLElement | null>,
  expectedHeight: number | undefined,
) {
  const [isGone, setGone] = useState(false);
  const currentHeight = isGone ? undefined : expectedHeight;

  useEffect(() => {
    if (!currentHeight) return undefined;
    const releaseUnnoticed = () => {
      const { current: element } = container;
      if (!element || isFilled(element)) return;
      const { top, bottom, height } = element.getBoundingClientRect();
      const isAbove = bottom <= 0;
      if (!isAbove && top < window.innerHeight && !document.hidden) return;
      flushSync(() => setGone(true));
      // Safari has no scroll anchoring.
      if (isAbove && !CSS.supports('overflow-anchor', 'auto')) window.scrollBy(0, -height);
    };
    window.addEventListener('scroll', releaseUnnoticed, { capture: true, passive: true });
    // In a hidden page, nobody sees the content move.
    document.addEventListener('visibilitychange', releaseUnnoticed);
    return () => {
      window.removeEventListener('scroll', releaseUnnoticed, true);
      document.removeEventListener('visibilitychange', releaseUnnoticed);
    };
  }, [container, currentHeight]);

  return currentHeight;
}
