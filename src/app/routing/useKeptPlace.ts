import { useLayoutEffect, useRef } from 'react';
import type { Location, NavigationType } from 'react-router';
import { currentEntry, type ScrollAnchor } from '@/device/historyEntries';
import { driftOf, findLandmark } from './landmark';

/** Maximum time to wait until the page has grown further. */
const PATIENCE_MS = 6000;
const MOVES = ['wheel', 'touchstart', 'pointerdown', 'keydown'];
/** Events before which the user may leave the page. */
const LEAVES = ['click', 'pagehide'];

/**
 * Scrolls to a position, for which the page may still have to grow, and then keeps the anchor element in
 * place while content above it loads or disappears. Ends as soon as the user interacts with the page.
 */
function goDown(top: number, landmark: ScrollAnchor | undefined): { isOver: boolean; end: () => void } {
  const way = { isOver: false, end };
  const growth = new ResizeObserver(go);
  const changes = new MutationObserver(go);
  let isDown = false;
  /** Scroll position when the anchor was last in place. */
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
    // Other code has scrolled the page, such as a tour.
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
 * Restores the scroll position after back navigation and reload, and scrolls new pages to the top. The
 * browser's own scroll restoration doesn't work here, as the previous page stays visible until the next one
 * is rendered.
 */
export function useKeptPlace({ pathname, key }: Location, navigation: NavigationType | `${NavigationType}`) {
  const way = useRef<ReturnType<typeof goDown>>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the way to a page counts when the page is shown
  useLayoutEffect(() => {
    window.history.scrollRestoration = 'manual';
    const { top, landmark } = currentEntry();
    // Pages that were left at the top have no anchor, so that new content there is visible.
    if (navigation !== 'REPLACE' || top !== undefined)
      way.current = goDown(top ?? 0, top ? landmark : undefined);
    return () => way.current?.end();
  }, [pathname]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each entry of the history keeps its own
  useLayoutEffect(() => {
    const page = currentEntry();
    // A micro-frontend may already show the next page before this effect is cleaned up.
    const isSettled = () => currentEntry() === page && way.current?.isOver !== false;
    const note = () => {
      if (isSettled()) Object.assign(page, { top: window.scrollY, landmark: undefined });
    };
    // Runs in the capture phase, before the navigation.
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
