import { useEffect, useState } from 'react';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';

/**
 * Width of a service card and its gap, in px. Other cards are wider, so a click scrolls past fewer of them.
 */
const CARD_WIDTH = 148;
const CARDS_PER_CLICK = 3;

export interface ArrowNames {
  back: string;
  forward: string;
}

interface CarouselArrowsProps {
  row: HTMLElement;
  names: ArrowNames;
  share?: number | undefined;
}

/**
 * Arrow buttons for mice that can't scroll sideways. Not focusable: by keyboard, cards scroll into view when
 * focused.
 */
export function CarouselArrows({ row, names, share }: CarouselArrowsProps) {
  const [hasBefore, setBefore] = useState(false);
  const [hasMore, setMore] = useState(false);

  useEffect(() => {
    const update = () => {
      setBefore(row.scrollLeft > 0);
      setMore(row.scrollLeft + row.clientWidth < row.scrollWidth - 1);
    };
    const resizeObserver = new ResizeObserver(update);
    // Children are rendered gradually, which changes the scroll width.
    for (const element of [row, ...row.children]) resizeObserver.observe(element);
    row.addEventListener('scroll', update, { passive: true });
    return () => {
      resizeObserver.disconnect();
      row.removeEventListener('scroll', update);
    };
  }, [row]);

  const move = (direction: 1 | -1) => {
    const left =
      row.scrollLeft + direction * (share ? row.clientWidth * share : CARDS_PER_CLICK * CARD_WIDTH);
    // Scrolls to the very start instead of leaving the first card partly hidden.
    row.scrollTo({ left: share || left >= CARD_WIDTH ? left : 0, behavior: 'smooth' });
  };
  const renderArrow = (direction: 'back' | 'forward') => (
    <span className="CarouselArrow" data-direction={direction}>
      <button
        type="button"
        tabIndex={-1}
        aria-label={names[direction]}
        onClick={() => move(direction === 'back' ? -1 : 1)}
      >
        <ChevronRightIcon />
      </button>
    </span>
  );
  return (
    <>
      {hasBefore && renderArrow('back')}
      {hasMore && renderArrow('forward')}
    </>
  );
}
