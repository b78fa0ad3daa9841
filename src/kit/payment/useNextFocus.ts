import { type RefCallback, useEffect, useRef } from 'react';

/**
 * Keeps the keyboard focus when one view replaces another and the focused button disappears with it. Attach
 * the returned ref to the element of the new view that gets the focus.
 */
export function useNextFocus(view: unknown): RefCallback<HTMLElement> {
  const next = useRef<HTMLElement>(null);
  const previousView = useRef(view);
  useEffect(() => {
    if (previousView.current === view) return;
    previousView.current = view;
    if (document.activeElement === document.body) next.current?.focus({ preventScroll: true });
  }, [view]);
  return (element) => {
    next.current = element;
  };
}
