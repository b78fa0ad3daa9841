import { useLayoutEffect, useRef } from 'react';
import type { Location, NavigationType } from 'react-router';
import { currentEntry, type ScrollAnchor } from '@/device/historyEntries';
import { driftOf, findLandmark } from './landmark';

/** The next part of what a page shows may be on its way for so long. */
const PATIENCE_MS = 6000;
const MOVES = ['wheel', 'touchstart', 'pointerdown', 'keydown'];
/** By these a page is left. */
const LEAVES = ['click', 'pagehide'];

/**
 * Goes down a page, which may have to grow first, and on to what was in sight there: something may have come above it, or
 * gone, also a little later, when a list that was known has been asked for anew. Whoever moves by themselves meanwhile stays
 * where they are.
 */
function goDown(top: number, landmark: ScrollAnchor | undefined): { isOver: boolean; end: () => void } {
  const way = { isOver: false, end };
  const growth = new ResizeObserver(go);
  const changes = new MutationObserver(go);
  let isDown = false;
  /** Where the page stood when the landmark was last in its place. */
  let found: number | undefined;
  let patience: ReturnType<typeof setTimeout>;
  function end() {
    way.isOver = true;
    growth.disconnect();
    changes.disconnect();
    clearTimeout(patience);
    window.removeEventListener('scroll', go);
    for (const move of MOVES) window.removeEventListener(move, end, true);
  }
  function go() {
    if (!isDown) {
      clearTimeout(patience);
      patience = setTimeout(end, PATIENCE_MS);
      window.scrollTo(0, top);
      if (Math.abs(window.scrollY - top) >= 2) return;
      isDown = true;
    }
    const drift = landmark && driftOf(landmark);
    // Something else has scrolled, such as a tour.
    const isMoved = drift !== 0 && found !== undefined && found !== window.scrollY;
    if (!landmark || isMoved) return end();
    if (drift) window.scrollBy(0, drift);
    if (drift !== undefined) found = window.scrollY;
  }
  for (const move of MOVES) window.addEventListener(move, end, { capture: true, passive: true });
  window.addEventListener('scroll', go, { passive: true });
  growth.observe(document.body);
  if (landmark) changes.observe(document.body, { childList: true, subtree: true });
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
    const { top, landmark } = currentEntry();
    // Whoever was at the top sees what is new there.
    if (navigation !== 'REPLACE' || top !== undefined)
      way.current = goDown(top ?? 0, top ? landmark : undefined);
    return () => way.current?.end();
  }, [pathname]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each entry of the history keeps its own
  useLayoutEffect(() => {
    const page = currentEntry();
    // A micro-frontend may show the next page before it is this one's turn to go.
    const isSettled = () => currentEntry() === page && way.current?.isOver !== false;
    const note = () => {
      if (isSettled()) Object.assign(page, { top: window.scrollY, landmark: undefined });
    };
    // Before anything is left.
    const lookAround = () => {
      if (isSettled()) page.landmark = findLandmark();
    };
    note();
    window.addEventListener('scroll', note, { passive: true });
    for (const leave of LEAVES) window.addEventListener(leave, lookAround, true);
    return () => {
      window.removeEventListener('scroll', note);
      for (const leave of LEAVES) window.removeEventListener(leave, lookAround, true);
    };
  }, [key]);
}
