import { type RefCallback, useCallback, useLayoutEffect, useRef } from 'react';

/**
 * Calls back each time an element comes into view. Without a callback nothing is watched; a callback that returns after a
 * pause is called at once when the element is in view by then, unless only its return counts.
 */
export function useInView(
  onEnter?: () => unknown,
  rootMargin = '0px',
  isReturnOnly = false,
): RefCallback<Element> {
  const latest = useRef(onEnter);
  useLayoutEffect(() => {
    latest.current = onEnter;
  });
  const isWatched = onEnter !== undefined;

  return useCallback(
    (element) => {
      if (!element || !isWatched) return undefined;
      let wasInView = isReturnOnly;
      const observer = new IntersectionObserver(
        (entries) => {
          const isInView = entries.at(-1)?.isIntersecting ?? false;
          if (isInView && !wasInView) latest.current?.();
          wasInView = isInView;
        },
        { rootMargin },
      );
      observer.observe(element);
      return () => observer.disconnect();
    },
    [isWatched, rootMargin, isReturnOnly],
  );
}
