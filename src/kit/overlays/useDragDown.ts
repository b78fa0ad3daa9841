import { type PointerEvent, type RefObject, useRef } from 'react';

/** So far, in pixels, has a sheet to be drawn for the hand to mean it. */
const ENOUGH = 64;

/** The handlers of a grip that draws a sheet down and lets go of it. */
export function useDragDown(sheet: RefObject<HTMLElement | null>, onRelease?: () => void) {
  const start = useRef<number>(undefined);

  const follow = (distance: number) => {
    sheet.current?.style.setProperty('--dragged', `${Math.max(0, distance)}px`);
  };

  return {
    onPointerDown: (event: PointerEvent) => {
      start.current = event.clientY;
      event.currentTarget.setPointerCapture(event.pointerId);
    },
    onPointerMove: (event: PointerEvent) => {
      if (start.current !== undefined) follow(event.clientY - start.current);
    },
    onPointerUp: (event: PointerEvent) => {
      const distance = start.current === undefined ? 0 : event.clientY - start.current;
      start.current = undefined;
      if (distance >= ENOUGH) onRelease?.();
      follow(0);
    },
    onPointerCancel: () => {
      start.current = undefined;
      follow(0);
    },
  };
}
