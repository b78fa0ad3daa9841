import { useEffect, useRef } from 'react';
import type { Location, NavigationType } from 'react-router';
import { currentEntry } from '@/device/historyEntries';
import { focusPage } from '@/kit/focusPage';

/** Maximum time to wait for the element to focus, while the page and its lists load. */
const TIMEOUT_MS = 6000;
/** Events after which the focus is no longer restored. */
const USER_EVENTS = ['keydown', 'pointerdown'];

const linksNamed = (name: string) =>
  [...document.querySelectorAll<HTMLElement>('main :is(a, button)')].filter(
    ({ textContent }) => textContent === name,
  );

let lastTarget: EventTarget | null = null;

function recordKeyPress({ key, target }: KeyboardEvent) {
  lastTarget = target;
  if ((key !== 'Enter' && key !== ' ') || !(target instanceof HTMLElement)) return;
  const name = target.textContent;
  const index = linksNamed(name).indexOf(target);
  if (index >= 0) currentEntry().pressed = { name, index };
}

const recordPointer = ({ target }: PointerEvent) => {
  lastTarget = target;
  currentEntry().pressed = undefined;
};

/**
 * Focuses the new page, as the focused element was removed with the previous one. After back navigation,
 * focuses the link or button by which the user left the page, once it's rendered. Returns a function that
 * cancels this.
 */
function restoreFocus(isBack: boolean): () => void {
  const pressedLink = isBack ? currentEntry().pressed : undefined;
  const tryFocus = () => {
    if (document.activeElement === document.body) focusPage();
    if (pressedLink && document.activeElement?.matches('body, main'))
      linksNamed(pressedLink.name)[pressedLink.index]?.focus({ preventScroll: true });
  };
  // Lists render late, and the page can't be focused while a dialog is closing.
  const observer = new MutationObserver(tryFocus);
  const timeout = setTimeout(end, TIMEOUT_MS);
  function end() {
    observer.disconnect();
    clearTimeout(timeout);
    for (const event of USER_EVENTS) window.removeEventListener(event, end, true);
  }
  for (const event of USER_EVENTS) window.addEventListener(event, end, true);
  observer.observe(document.body, { childList: true, subtree: true, attributeFilter: ['inert'] });
  tryFocus();
  return end;
}

/**
 * Moves the focus to each new page, and restores it on back navigation. The first page after the start keeps
 * the browser's default focus.
 */
export function useFocusRestoration(
  { pathname }: Location,
  navigationType: NavigationType | `${NavigationType}`,
) {
  useEffect(() => {
    window.addEventListener('keydown', recordKeyPress, true);
    window.addEventListener('pointerdown', recordPointer, true);
    return () => {
      window.removeEventListener('keydown', recordKeyPress, true);
      window.removeEventListener('pointerdown', recordPointer, true);
    };
  }, []);

  const focusedPath = useRef(pathname);
  useEffect(() => {
    // If the history entry was only replaced, the focus moves only if the clicked element was removed. A
    // clicked tab, for example, keeps the focus.
    const isRemoved = lastTarget instanceof Node && !lastTarget.isConnected;
    const isNewPage = focusedPath.current !== pathname && (navigationType !== 'REPLACE' || isRemoved);
    focusedPath.current = pathname;
    return isNewPage ? restoreFocus(navigationType === 'POP') : undefined;
  }, [pathname, navigationType]);
}
