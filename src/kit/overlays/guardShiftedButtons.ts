import { guardClicks, REACTION_MS } from './clickGuard';
import { PRESSABLE } from './pressable';

interface ShiftedPart {
  node: Node | null;
  previousRect: DOMRect;
  currentRect: DOMRect;
}

/** Missing in TypeScript's types, as only Chromium reports it. */
interface LayoutShift extends PerformanceEntry {
  /** Whether the user had just clicked or typed, and so expected a change. */
  hadRecentInput: boolean;
  /** The largest parts that have moved, at most five. */
  sources: ShiftedPart[];
}

/** Chromium also reports buttons of bars that stay at the edge of the window while the page moves behind them. */
const isInFixedBar = ({ offsetParent }: HTMLElement): boolean =>
  offsetParent !== null && ['fixed', 'sticky'].includes(getComputedStyle(offsetParent).position);

/** Whether `button` was elsewhere, and not yet under the pointer, before it moved with `part`. */
function hasMovedUnder(
  { clientX, clientY }: MouseEvent,
  button: Element,
  { node, previousRect, currentRect }: ShiftedPart,
): boolean {
  if (!node?.contains(button)) return false;
  const { left, right, top, bottom } = button.getBoundingClientRect();
  const x = clientX + currentRect.left - previousRect.left;
  const y = clientY + currentRect.top - previousRect.top;
  return x < left || x > right || y < top || y > bottom;
}

/**
 * Whatever arrives late, such as a banner or another row, moves what is below it, and a click that was meant
 * for one button would hit another. Ignores such clicks in Chromium, which reports what has moved. Buttons
 * that do harm when clicked by mistake need `useMovedRowGuard` for the other browsers. Returns a function
 * that stops watching.
 */
export function guardShiftedButtons(): () => void {
  let shifts: LayoutShift[] = [];
  const remember = (entries: PerformanceEntryList) => {
    const reactionStart = performance.now() - REACTION_MS;
    shifts = [...shifts, ...(entries as LayoutShift[])].filter(
      ({ startTime, hadRecentInput }) => startTime > reactionStart && !hadRecentInput,
    );
  };
  const observer = new PerformanceObserver((list) => remember(list.getEntries()));
  if (PerformanceObserver.supportedEntryTypes?.includes('layout-shift'))
    observer.observe({ type: 'layout-shift' });

  const checkButton = (event: PointerEvent) => {
    remember(observer.takeRecords());
    const button = (event.target as Element).closest<HTMLElement>(PRESSABLE);
    if (!button || isInFixedBar(button)) return;
    const parts = shifts.flatMap(({ sources }) => sources);
    if (parts.some((part) => hasMovedUnder(event, button, part))) guardClicks(button);
  };

  window.addEventListener('pointerdown', checkButton, true);
  return () => {
    window.removeEventListener('pointerdown', checkButton, true);
    observer.disconnect();
  };
}
