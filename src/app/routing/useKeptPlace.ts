import { useLayoutEffect, useRef } from 'react';
import type { Location, NavigationType } from 'react-router';
import { pageHere } from '@/device/pageTrail';

/** The next part of what a page shows may be on its way for so long. */
const PATIENCE_MS = 6000;
const MOVES = ['wheel', 'touchstart', 'pointerdown', 'keydown'];

/** Goes down a page, which may have to grow first. Whoever moves by themselves meanwhile stays where they are. */
function goDown(top: number): { isOver: boolean; end: () => void } {
  const way = { isOver: false, end };
  const growth = new ResizeObserver(go);
  let patience: ReturnType<typeof setTimeout>;
  function end() {
    way.isOver = true;
    growth.disconnect();
    clearTimeout(patience);
    for (const move of MOVES) window.removeEventListener(move, end, true);
  }
  function go() {
    clearTimeout(patience);
    patience = setTimeout(end, PATIENCE_MS);
    window.scrollTo(0, top);
    if (Math.abs(window.scrollY - top) < 2) end();
  }
  for (const move of MOVES) window.addEventListener(move, end, { capture: true, passive: true });
  growth.observe(document.body);
  go();
  return way;
}

/**
 * Shows a page where it was left: on the way back and after a reload as far down as it was, a new page from its top. The
 * browser would look for the place in the page before, which stays on screen until the next one can be shown.
 */
export function useKeptPlace({ pathname, key }: Location, navigation: NavigationType | `${NavigationType}`) {
  const way = useRef<ReturnType<typeof goDown>>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the way to a page counts when the page is shown
  useLayoutEffect(() => {
    window.history.scrollRestoration = 'manual';
    if (navigation !== 'REPLACE') way.current = goDown(pageHere().top ?? 0);
    return () => way.current?.end();
  }, [pathname]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each entry of the history keeps its own
  useLayoutEffect(() => {
    const page = pageHere();
    const note = () => {
      // A micro-frontend may show the next page before it is this one's turn to go.
      const isHere = pageHere() === page;
      if (isHere && way.current?.isOver !== false) page.top = window.scrollY;
    };
    note();
    window.addEventListener('scroll', note, { passive: true });
    return () => window.removeEventListener('scroll', note);
  }, [key]);
}
