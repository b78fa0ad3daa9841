import { type ReactNode, useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { FlatButton } from '../buttons/FlatButton';
import { PRESSABLE } from './pressable';
import { useLayer } from './useOverlay';
import './TourStop.css';

const GAP = 12;

const clampToWindow = (start: number, size: number, end: number) =>
  Math.max(GAP, Math.min(start, end - size - GAP));

function positionBubble(bubble: HTMLElement, { left, right, width, top, bottom }: DOMRect) {
  const { offsetWidth, offsetHeight } = bubble;
  const clampX = (x: number) => clampToWindow(x, offsetWidth, window.innerWidth);
  const clampY = (y: number) => clampToWindow(y, offsetHeight, window.innerHeight);
  const middle = clampX(left + width / 2 - offsetWidth / 2);
  const below = bottom + GAP;
  const positions = [
    [middle, below],
    [middle, top - offsetHeight - GAP],
    [right + GAP, clampY(top)],
    [left - offsetWidth - GAP, clampY(top)],
  ] as const;
  const [x, y] = positions.find(([x, y]) => x === clampX(x) && y === clampY(y)) ?? [middle, clampY(below)];
  bubble.style.left = `${x}px`;
  bubble.style.top = `${y}px`;
}

/** Whether the element is in view regardless of the scroll position, like a button in a bar. */
function isPinned(element: Element): boolean {
  for (let ancestor: Element | null = element; ancestor; ancestor = ancestor.parentElement)
    if (/fixed|sticky/.test(getComputedStyle(ancestor).position)) return true;
  return false;
}

interface TourStopProps {
  /** CSS selector of the highlighted element. */
  target: string;
  title: ReactNode;
  content: ReactNode;
  labels: { back: ReactNode; next: ReactNode };
  onNext: () => void;
  onBack?: (() => void) | undefined;
  /** Called when the element is missing, or when the user clicks it. */
  onSkip: () => void;
}

function Stop({
  element,
  title,
  content,
  labels,
  onNext,
  onBack,
  onPress,
}: Omit<TourStopProps, 'target' | 'onSkip'> & {
  element: Element;
  onPress: () => void;
}) {
  const titleId = useId();
  const bubble = useRef<HTMLDivElement>(null);
  const spotlight = useRef<HTMLDivElement>(null);
  // Not `useOverlay`: the back gesture should leave the page and end the tour.
  const layer = useLayer(true);

  useLayoutEffect(() => {
    const updatePositions = () => {
      const rect = element.getBoundingClientRect();
      const { left, top, width, height } = rect;
      if (spotlight.current) {
        Object.assign(spotlight.current.style, {
          left: `${left}px`,
          top: `${top}px`,
          width: `${width}px`,
          height: `${height}px`,
        });
      }
      if (bubble.current) positionBubble(bubble.current, rect);
    };
    const reveal = () => {
      if (!isPinned(element)) element.scrollIntoView({ block: 'nearest' });
      updatePositions();
    };
    reveal();
    // Content that loads above the element may push it out of view.
    const observer = new ResizeObserver(reveal);
    observer.observe(document.body);
    window.addEventListener('resize', reveal);
    window.addEventListener('scroll', updatePositions, true);
    return () => {
      observer.disconnect();
      window.removeEventListener('resize', reveal);
      window.removeEventListener('scroll', updatePositions, true);
    };
  }, [element]);

  return createPortal(
    <div {...layer} className="TourStop">
      {/* For pointers only, as keyboard users can reach the element after the tour. */}
      {/* biome-ignore lint/a11y/noStaticElementInteractions: see above */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: see above */}
      <div ref={spotlight} className="TourStop--light" onClick={onPress} />
      <div ref={bubble} className="TourStop--bubble" role="dialog" aria-labelledby={titleId} tabIndex={-1}>
        <h2 id={titleId}>{title}</h2>
        <p>{content}</p>
        <div className="TourStop--buttons">
          {onBack && (
            <FlatButton size="small" onClick={onBack}>
              {labels.back}
            </FlatButton>
          )}
          <FlatButton size="small" variant="contained" onClick={onNext}>
            {labels.next}
          </FlatButton>
        </div>
      </div>
    </div>,
    document.body,
  );
}

/** Highlights one element of the page and explains it. */
export default function TourStop({ target, onSkip, ...stop }: TourStopProps) {
  const [element, setElement] = useState<HTMLElement>();
  const initialOnSkip = useRef(onSkip);
  // In an effect, as the element may be mounted together with the tour.
  useEffect(() => {
    const targetElement = document.querySelector<HTMLElement>(target);
    if (targetElement) setElement(targetElement);
    else initialOnSkip.current();
  }, [target]);
  if (!element) return null;

  const press = () => {
    onSkip();
    const pressable = element.matches(PRESSABLE) ? element : element.querySelector<HTMLElement>(PRESSABLE);
    pressable?.click();
  };
  return <Stop {...stop} element={element} onPress={press} />;
}
