import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { onUserIdle } from './onUserIdle';
import { reservedHeight } from './reservedHeight';

/** Within this time after opening a page, the user can't be aiming at anything yet. */
const REACTION_MS = 300;

/** Positioned elements don't move when content is inserted above them. */
const canMove = (element: Element) =>
  element.getClientRects().length > 0 && !/absolute|fixed|sticky/.test(getComputedStyle(element).position);

/** Top of the first element that moves down when the given element appears. */
function edgeBelow(element: Element): number {
  for (let ancestor: Element | null = element; ancestor; ancestor = ancestor.parentElement) {
    let next = ancestor.nextElementSibling;
    while (next && !canMove(next)) next = next.nextElementSibling;
    if (next) return next.getBoundingClientRect().top;
  }
  return window.innerHeight;
}

/**
 * Height of the content without the reserved space. Unhides the element for the measurement, before the
 * browser paints.
 */
function heightOf(element: HTMLElement): number {
  const { hidden, style } = element;
  element.hidden = false;
  style.alignSelf = 'start';
  const { height } = element.getBoundingClientRect();
  style.alignSelf = '';
  element.hidden = hidden;
  return height;
}

interface LateContentProps {
  /** Time when the surrounding page opened, as in `performance.now()`. */
  openedAt: number;
  /**
   * Key for storing the content's height, so that the next visit can reserve it. If the content has a
   * `data-end` attribute, the height is only reserved until then.
   */
  rememberHeightAs?: string | undefined;
  children: ReactNode;
}

/**
 * Shows content that loads late as soon as it doesn't move any visible element, or while the user is idle.
 * This prevents accidental clicks.
 */
export function LateContent({ openedAt, rememberHeightAs, children }: LateContentProps) {
  const container = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const element = container.current as HTMLDivElement;
    let storedHeight: number | undefined;
    const storeHeight = () => {
      if (!rememberHeightAs) return;
      // Reserves no space until there is content again.
      const height = element.childElementCount === 0 ? 0 : heightOf(element);
      const end = element.querySelector<HTMLElement>('[data-end]')?.dataset.end;
      if (height !== storedHeight) reservedHeight.set(rememberHeightAs, height, end);
      storedHeight = height;
    };
    const show = () => {
      element.hidden = false;
    };
    let stopWaiting = () => {};
    const showUnnoticed = () => {
      stopWaiting();
      const isEmpty = element.childElementCount === 0;
      if (isEmpty) element.hidden = true;
      if (!element.hidden || isEmpty) return;
      const edge = edgeBelow(element);
      const isAbove = edge <= 0;
      const isInSight = !isAbove && edge < window.innerHeight;
      if (isInSight && performance.now() - openedAt > REACTION_MS) {
        stopWaiting = onUserIdle(show);
        return;
      }
      show();
      // Safari has no scroll anchoring.
      if (isAbove && !CSS.supports('overflow-anchor', 'auto')) window.scrollBy(0, element.offsetHeight);
    };
    const change = () => {
      storeHeight();
      showUnnoticed();
    };
    change();
    const observer = new MutationObserver(change);
    observer.observe(element, { childList: true });
    window.addEventListener('scroll', showUnnoticed, { capture: true, passive: true });
    return () => {
      stopWaiting();
      observer.disconnect();
      window.removeEventListener('scroll', showUnnoticed, true);
    };
  }, [openedAt, rememberHeightAs]);

  return (
    <div ref={container} hidden>
      {children}
    </div>
  );
}
