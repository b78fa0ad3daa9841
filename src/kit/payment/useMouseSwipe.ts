import { type RefObject, useEffect } from 'react';

/**
 * Distances in px: from the first on, the mouse drags instead of clicking; from the second on, its release
 * moves to the next item.
 */
const DRAWS = 6;
const ENOUGH = 50;

/** Lets the mouse drag a horizontal row whose items fill its width. Touch screens support this natively. */
export function useMouseSwipe(row: RefObject<HTMLElement | null>): void {
  useEffect(() => {
    const element = row.current;
    if (!element) return undefined;
    let start: { x: number; scrollLeft: number } | undefined;
    const isDrawn = () => 'drawn' in element.dataset;
    const rest = () => {
      if (!start) delete element.dataset.drawn;
    };

    const begin = ({ pointerType, button, clientX: x }: PointerEvent) => {
      if (pointerType === 'mouse' && button === 0) start = { x, scrollLeft: element.scrollLeft };
    };
    const follow = ({ clientX, pointerId }: PointerEvent) => {
      if (!start) return;
      const distance = start.x - clientX;
      if (!isDrawn()) {
        if (Math.abs(distance) < DRAWS) return;
        element.dataset.drawn = '';
        // Captures the mouse outside the row too, and prevents clicks on the items.
        element.setPointerCapture(pointerId);
      }
      element.scrollLeft = start.scrollLeft + distance;
    };
    const release = ({ clientX }: PointerEvent) => {
      if (!start) return;
      const { x, scrollLeft } = start;
      start = undefined;
      if (!isDrawn()) return;
      const distance = x - clientX;
      const width = element.clientWidth;
      const left = scrollLeft + (Math.abs(distance) < ENOUGH ? 0 : Math.sign(distance) * width);
      const end = Math.max(0, Math.min(left, element.scrollWidth - width));
      element.scrollTo({ left: end, behavior: 'smooth' });
      if (element.scrollLeft === end) rest();
    };

    const listeners = {
      pointerdown: begin,
      pointermove: follow,
      pointerup: release,
      pointercancel: release,
      scrollend: rest,
    };
    for (const [name, listener] of Object.entries(listeners))
      element.addEventListener(name, listener as EventListener);
    return () => {
      for (const [name, listener] of Object.entries(listeners))
        element.removeEventListener(name, listener as EventListener);
    };
  }, [row]);
}
