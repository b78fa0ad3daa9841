import { type RefCallback, useEffect, useRef } from 'react';

/**
 * For views that take each other's place: the button that has led on is gone with the former one, and leaves the focus to what
 * the new one marks with this.
 */
export function useNextFocus(view: unknown): RefCallback<HTMLElement> {
  const next = useRef<HTMLElement>(null);
  const former = useRef(view);
  useEffect(() => {
    if (former.current === view) return;
    former.current = view;
    if (document.activeElement === document.body) next.current?.focus({ preventScroll: true });
  }, [view]);
  return (element) => {
    next.current = element;
  };
}
