import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { onUserIdle } from './onUserIdle';
import { reservedHeight } from './reservedHeight';

/** Nobody has taken aim at a page that has just opened. */
const UNAIMED_MS = 300;

/** What hovers above the page stays where it is, whatever comes into the page. */
const canMove = (element: Element) =>
  element.getClientRects().length > 0 && !/absolute|fixed|sticky/.test(getComputedStyle(element).position);

/** The upper edge of what would move if the element took up room. */
function edgeBelow(element: Element): number {
  for (let here: Element | null = element; here; here = here.parentElement) {
    let next = here.nextElementSibling;
    while (next && !canMove(next)) next = next.nextElementSibling;
    if (next) return next.getBoundingClientRect().top;
  }
  return window.innerHeight;
}

/** What the content needs, without the room that it fills. Nobody sees that what is hidden is there for a moment. */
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
  /** When the page around it opened. */
  openedAt: number;
  /** The place keeps its room for the next time, under this name, or until what fills it is over by its "data-end". */
  rememberHeightAs?: string | undefined;
  children: ReactNode;
}

/**
 * Shows what comes late as soon as nothing in sight moves by it, or while nobody is about to press anything: nobody presses
 * what they didn't mean.
 */
export function LateContent({ openedAt, rememberHeightAs, children }: LateContentProps) {
  const place = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const element = place.current as HTMLDivElement;
    let kept: number | undefined;
    const keep = () => {
      if (!rememberHeightAs) return;
      // Until something comes again, there is none to expect.
      const height = element.childElementCount === 0 ? 0 : heightOf(element);
      const end = element.querySelector<HTMLElement>('[data-end]')?.dataset.end;
      if (height !== kept) reservedHeight.set(rememberHeightAs, height, end);
      kept = height;
    };
    const show = () => {
      element.hidden = false;
    };
    let stopWaiting = () => {};
    const findPlace = () => {
      stopWaiting();
      const isEmpty = element.childElementCount === 0;
      if (isEmpty) element.hidden = true;
      if (!element.hidden || isEmpty) return;
      const edge = edgeBelow(element);
      const isAbove = edge <= 0;
      const isInSight = !isAbove && edge < window.innerHeight;
      if (isInSight && performance.now() - openedAt > UNAIMED_MS) {
        stopWaiting = onUserIdle(show);
        return;
      }
      show();
      // Other browsers keep by themselves what is in sight where it is.
      if (isAbove && !CSS.supports('overflow-anchor', 'auto')) window.scrollBy(0, element.offsetHeight);
    };
    const change = () => {
      keep();
      findPlace();
    };
    change();
    const observer = new MutationObserver(change);
    observer.observe(element, { childList: true });
    window.addEventListener('scroll', findPlace, { capture: true, passive: true });
    return () => {
      stopWaiting();
      observer.disconnect();
      window.removeEventListener('scroll', findPlace, true);
    };
  }, [openedAt, rememberHeightAs]);

  return (
    <div ref={place} hidden>
      {children}
    </div>
  );
}
