import { type ReactNode, useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { FlatButton } from '../buttons/FlatButton';
import { PRESSABLE } from './pressable';
import { useLayer } from './useOverlay';
import './TourStop.css';

const GAP = 12;

const within = (start: number, size: number, end: number) => Math.max(GAP, Math.min(start, end - size - GAP));

function positionBubble(bubble: HTMLElement, { left, right, width, top, bottom }: DOMRect) {
  const { offsetWidth, offsetHeight } = bubble;
  const inWidth = (x: number) => within(x, offsetWidth, window.innerWidth);
  const inHeight = (y: number) => within(y, offsetHeight, window.innerHeight);
  const middle = inWidth(left + width / 2 - offsetWidth / 2);
  const below = bottom + GAP;
  const positions = [
    [middle, below],
    [middle, top - offsetHeight - GAP],
    [right + GAP, inHeight(top)],
    [left - offsetWidth - GAP, inHeight(top)],
  ] as const;
  const [x, y] = positions.find(([x, y]) => x === inWidth(x) && y === inHeight(y)) ?? [
    middle,
    inHeight(below),
  ];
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
  const name = useId();
  const bubble = useRef<HTMLDivElement>(null);
  const light = useRef<HTMLDivElement>(null);
  // Not `useOverlay`: the back gesture should leave the page and end the tour.
  const layer = useLayer(true);

  useLayoutEffect(() => {
    const follow = () => {
      const box = element.getBoundingClientRect();
      const { left, top, width, height } = box;
      if (light.current) {
        Object.assign(light.current.style, {
          left: `${left}px`,
          top: `${top}px`,
          width: `${width}px`,
          height: `${height}px`,
        });
      }
      if (bubble.current) positionBubble(bubble.current, box);
    };
    const reveal = () => {
      if (!isPinned(element)) element.scrollIntoView({ block: 'nearest' });
      follow();
    };
    reveal();
    // Content that loads above the element may push it out of view.
    const observer = new ResizeObserver(reveal);
    observer.observe(document.body);
    window.addEventListener('resize', reveal);
    window.addEventListener('scroll', follow, true);
    return () => {
      observer.disconnect();
      window.removeEventListener('resize', reveal);
      window.removeEventListener('scroll', follow, true);
    };
  }, [element]);

  return createPortal(
    <div {...layer} className="TourStop">
      {/* For pointers only, as keyboard users can reach the element after the tour. */}
      {/* biome-ignore lint/a11y/noStaticElementInteractions: see above */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: see above */}
      <div ref={light} className="TourStop--light" onClick={onPress} />
      <div ref={bubble} className="TourStop--bubble" role="dialog" aria-labelledby={name} tabIndex={-1}>
        <h2 id={name}>{title}</h2>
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
  const passBy = useRef(onSkip);
  // In an effect, as the element may be mounted together with the tour.
  useEffect(() => {
    const found = document.querySelector<HTMLElement>(target);
    if (found) setElement(found);
    else passBy.current();
  }, [target]);
  if (!element) return null;

  const press = () => {
    onSkip();
    const pressable = element.matches(PRESSABLE) ? element : element.querySelector<HTMLElement>(PRESSABLE);
    pressable?.click();
  };
  return <Stop {...stop} element={element} onPress={press} />;
}
