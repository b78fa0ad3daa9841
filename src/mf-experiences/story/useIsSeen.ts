import { type RefObject, useEffect, useState } from 'react';

/** Whether an element is at least half in view, of a page that somebody looks at. */
export function useIsSeen(element: RefObject<Element | null>): boolean {
  const [isInView, setInView] = useState(false);
  const [isAwake, setAwake] = useState(!document.hidden);

  useEffect(() => {
    if (!element.current) return undefined;
    const observer = new IntersectionObserver(
      (entries) => setInView((entries.at(-1)?.intersectionRatio ?? 0) >= 0.5),
      { threshold: [0.5] },
    );
    observer.observe(element.current);
    return () => observer.disconnect();
  }, [element]);

  useEffect(() => {
    const follow = () => setAwake(!document.hidden);
    document.addEventListener('visibilitychange', follow);
    return () => document.removeEventListener('visibilitychange', follow);
  }, []);

  return isInView && isAwake;
}
