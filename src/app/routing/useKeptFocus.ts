import { useEffect, useRef } from 'react';
import type { Location, NavigationType } from 'react-router';
import { currentEntry } from '@/device/historyEntries';
import { focusPage } from '@/kit/focusPage';

/** Includes the time for loading the page and its lists. */
const PATIENCE_MS = 6000;
/** Any input of the user ends the attempt. */
const MOVES = ['keydown', 'pointerdown'];

const waysOn = (name: string) =>
  [...document.querySelectorAll<HTMLElement>('main :is(a, button)')].filter(
    ({ textContent }) => textContent === name,
  );

/** Element of the last click or key press. */
let touched: EventTarget | null = null;

function notePress({ key, target }: KeyboardEvent) {
  touched = target;
  if ((key !== 'Enter' && key !== ' ') || !(target instanceof HTMLElement)) return;
  const name = target.textContent;
  const index = waysOn(name).indexOf(target);
  if (index >= 0) currentEntry().pressed = { name, index };
}

const forgetPress = ({ target }: PointerEvent) => {
  touched = target;
  currentEntry().pressed = undefined;
};

/**
 * Focuses the new page, as the focused element was removed with the previous one. After back navigation,
 * focuses the link or button by which the user left the page, once it's rendered. Returns a function that
 * cancels this.
 */
function leadFocus(isBack: boolean): () => void {
  const pressed = isBack ? currentEntry().pressed : undefined;
  const look = () => {
    if (document.activeElement === document.body) focusPage();
    if (pressed && document.activeElement?.matches('body, main'))
      waysOn(pressed.name)[pressed.index]?.focus({ preventScroll: true });
  };
  // Lists render later, and a closing dialog makes the page focusable again.
  const changes = new MutationObserver(look);
  const patience = setTimeout(end, PATIENCE_MS);
  function end() {
    changes.disconnect();
    clearTimeout(patience);
    for (const move of MOVES) window.removeEventListener(move, end, true);
  }
  for (const move of MOVES) window.addEventListener(move, end, true);
  changes.observe(document.body, { childList: true, subtree: true, attributeFilter: ['inert'] });
  look();
  return end;
}

/**
 * Moves the focus to each new page, and restores it on back navigation. The first page after the start keeps
 * the browser's default focus.
 */
export function useKeptFocus({ pathname }: Location, way: NavigationType | `${NavigationType}`) {
  useEffect(() => {
    window.addEventListener('keydown', notePress, true);
    window.addEventListener('pointerdown', forgetPress, true);
    return () => {
      window.removeEventListener('keydown', notePress, true);
      window.removeEventListener('pointerdown', forgetPress, true);
    };
  }, []);

  const focusedFor = useRef(pathname);
  useEffect(() => {
    // After a replaced entry, the focus only moves if the clicked element was removed: a clicked tab is still
    // there.
    const isGone = touched instanceof Node && !touched.isConnected;
    const isTurned = focusedFor.current !== pathname && (way !== 'REPLACE' || isGone);
    focusedFor.current = pathname;
    return isTurned ? leadFocus(way === 'POP') : undefined;
  }, [pathname, way]);
}
