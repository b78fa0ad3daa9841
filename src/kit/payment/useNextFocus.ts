import { type RefCallback, useEffect, useRef } from 'react';

/**
 * Moves the keyboard focus to the new view if the focused button disappeared with the previous one. Attach
 * the returned ref to the element that gets the focus.
 */
export function useNextFocus(view: unknown): RefCallback<HTMLElement> {
  const nextElement = useRef<HTMLElement>(null);
  const previousView = useRef(view);
  useEffect(() => {
    if (previousView.current === view) return;
    previousView.current = view;
    if (document.activeElement === document.body) nextElement.current?.focus({ preventScroll: true });
  }, [view]);
  return (element) => {
    nextElement.current = element;
  };
}
