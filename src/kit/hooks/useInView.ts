import { type RefCallback, useCallback, useLayoutEffect, useRef } from 'react';

/**
 * Returns a ref that calls `onEnter` each time its element comes into view. Without `onEnter` nothing is
 * observed. With `isReturnOnly`, an element that is in view from the start has to leave the viewport first.
 */
export function useInView(
  onEnter?: () => unknown,
  rootMargin = '0px',
  isReturnOnly = false,
): RefCallback<Element> {
  const latestOnEnter = useRef(onEnter);
  useLayoutEffect(() => {
    latestOnEnter.current = onEnter;
  });
  const isWatched = onEnter !== undefined;

  return useCallback(
    (element) => {
      if (!element || !isWatched) return undefined;
      let wasInView = isReturnOnly;
      const observer = new IntersectionObserver(
        (entries) => {
          const isInView = entries.at(-1)?.isIntersecting ?? false;
          if (isInView && !wasInView) latestOnEnter.current?.();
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
