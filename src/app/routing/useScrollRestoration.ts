import { useLayoutEffect, useRef } from 'react';
import type { Location, NavigationType } from 'react-router';
import { currentEntry, type ScrollAnchor } from '@/device/historyEntries';
import { anchorOffset, findScrollAnchor } from './scrollAnchor';

/** Maximum time to wait for the page to grow further. */
const TIMEOUT_MS = 6000;
const USER_EVENTS = ['wheel', 'touchstart', 'pointerdown', 'keydown'];
/** Events that precede leaving the page. */
const LEAVE_EVENTS = ['click', 'pagehide'];

/**
 * Scrolls to a position, repeatedly until the page is high enough to reach it. Then keeps the anchor element
 * in place while content above it loads or disappears. Ends as soon as the user interacts with the page.
 */
function restoreScroll(
  top: number,
  landmark: ScrollAnchor | undefined,
): { isOver: boolean; end: () => void } {
  const restoration = { isOver: false, end };
  const resizeObserver = new ResizeObserver(update);
  const mutationObserver = new MutationObserver(update);
  let hasReachedTop = false;
  /** Scroll position when the anchor was last in place. */
  let lastScrollY: number | undefined;
  let timeout: ReturnType<typeof setTimeout>;
  function end() {
    restoration.isOver = true;
    resizeObserver.disconnect();
    mutationObserver.disconnect();
    clearTimeout(timeout);
    window.removeEventListener('scroll', update);
    for (const event of USER_EVENTS) window.removeEventListener(event, end, true);
  }
  function update() {
    if (!hasReachedTop) {
      clearTimeout(timeout);
      timeout = setTimeout(end, TIMEOUT_MS);
      window.scrollTo(0, top);
      if (Math.abs(window.scrollY - top) >= 2) return;
      hasReachedTop = true;
    }
    const offset = landmark && anchorOffset(landmark);
    // Whether other code, such as a tour, has scrolled the page.
    const isMoved = offset !== 0 && lastScrollY !== undefined && lastScrollY !== window.scrollY;
    if (!landmark || isMoved) return end();
    if (offset) window.scrollBy(0, offset);
    if (offset !== undefined) lastScrollY = window.scrollY;
  }
  for (const event of USER_EVENTS) window.addEventListener(event, end, { capture: true, passive: true });
  window.addEventListener('scroll', update, { passive: true });
  resizeObserver.observe(document.body);
  if (landmark) mutationObserver.observe(document.body, { childList: true, subtree: true });
  update();
  return restoration;
}

/**
 * Restores the scroll position after back navigation and reload, and scrolls new pages to the top. The
 * browser's own scroll restoration doesn't work here, as the previous page stays visible until the next one
 * is rendered.
 */
export function useScrollRestoration(
  { pathname, key }: Location,
  navigationType: NavigationType | `${NavigationType}`,
) {
  const restoration = useRef<ReturnType<typeof restoreScroll>>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the values at the time when the page is rendered matter
  useLayoutEffect(() => {
    window.history.scrollRestoration = 'manual';
    const { top, landmark } = currentEntry();
    // Pages that were left at the top have no anchor, so that new content there is visible.
    if (navigationType !== 'REPLACE' || top !== undefined)
      restoration.current = restoreScroll(top ?? 0, top ? landmark : undefined);
    return () => restoration.current?.end();
  }, [pathname]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each history entry has its own position
  useLayoutEffect(() => {
    const entry = currentEntry();
    // A micro-frontend may already show the next page before this effect is cleaned up.
    const isSettled = () => currentEntry() === entry && restoration.current?.isOver !== false;
    const recordPosition = () => {
      if (isSettled()) Object.assign(entry, { top: window.scrollY, landmark: undefined });
    };
    // Runs in the capture phase, before the navigation.
    const recordAnchor = () => {
      if (isSettled()) entry.landmark = findScrollAnchor();
    };
    recordPosition();
    window.addEventListener('scroll', recordPosition, { passive: true });
    for (const event of LEAVE_EVENTS) window.addEventListener(event, recordAnchor, true);
    return () => {
      window.removeEventListener('scroll', recordPosition);
      for (const event of LEAVE_EVENTS) window.removeEventListener(event, recordAnchor, true);
    };
  }, [key]);
}
