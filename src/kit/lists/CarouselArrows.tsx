import { useEffect, useState } from 'react';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';

/** A card with the room beside it. */
const STEP = 148;
const STEPS_A_PRESS = 3;

export interface ArrowNames {
  back: string;
  forward: string;
}

interface CarouselArrowsProps {
  row: HTMLElement;
  names: ArrowNames;
  /** Of the row's width, for a press. */
  share?: number | undefined;
}

/** Moves a row of cards for who has a mouse without a wheel for that. By keyboard the cards come into view by themselves. */
export function CarouselArrows({ row, names, share }: CarouselArrowsProps) {
  const [hasBefore, setBefore] = useState(false);
  const [hasMore, setMore] = useState(false);

  useEffect(() => {
    const look = () => {
      setBefore(row.scrollLeft > 0);
      setMore(row.scrollLeft + row.clientWidth < row.scrollWidth - 1);
    };
    const sizes = new ResizeObserver(look);
    // Its cards come in turns.
    for (const element of [row, ...row.children]) sizes.observe(element);
    row.addEventListener('scroll', look, { passive: true });
    return () => {
      sizes.disconnect();
      row.removeEventListener('scroll', look);
    };
  }, [row]);

  const move = (direction: 1 | -1) => {
    const left = row.scrollLeft + direction * (share ? row.clientWidth * share : STEPS_A_PRESS * STEP);
    // No card is left half hidden at the beginning.
    row.scrollTo({ left: share || left >= STEP ? left : 0, behavior: 'smooth' });
  };
  const arrow = (direction: 'back' | 'forward') => (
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
      {hasBefore && arrow('back')}
      {hasMore && arrow('forward')}
    </>
  );
}
