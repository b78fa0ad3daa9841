import { useEffect, useRef } from 'react';
import type { Location, NavigationType } from 'react-router';
import { currentEntry } from '@/device/historyEntries';
import { focusPage } from '@/kit/focusPage';

/** A page may come late, and what was pressed on it later still, as part of a list. */
const PATIENCE_MS = 6000;
/** Whoever goes on by themselves isn't led back. */
const MOVES = ['keydown', 'pointerdown'];

const waysOn = (name: string) =>
  [...document.querySelectorAll<HTMLElement>('main :is(a, button)')].filter(
    ({ textContent }) => textContent === name,
  );

/** What was pressed last, by key or finger. */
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
 * Puts the focus on the page once the one before has gone, and the focus with it; on the way back, on what the keyboard has
 * led away by. It may be wanted elsewhere. Gives the way to call that off.
 */
function leadFocus(isBack: boolean): () => void {
  const pressed = isBack ? currentEntry().pressed : undefined;
  const look = () => {
    if (document.activeElement === document.body) focusPage();
    if (pressed && document.activeElement?.matches('body, main'))
      waysOn(pressed.name)[pressed.index]?.focus({ preventScroll: true });
  };
  // Lists are loaded anew, and a dialog that closes leaves the page in reach again.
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
 * Leads the keyboard to each page that opens, and on the way back to where it left the page. The first page leaves it at the
 * top of the window.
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
    // A tab that was pressed is still there, and the first page may only lead on.
    const isGone = touched instanceof Node && !touched.isConnected;
    const isTurned = focusedFor.current !== pathname && (way !== 'REPLACE' || isGone);
    focusedFor.current = pathname;
    return isTurned ? leadFocus(way === 'POP') : undefined;
  }, [pathname, way]);
}
