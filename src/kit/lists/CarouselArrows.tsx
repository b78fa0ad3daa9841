import { useEffect, useState } from 'react';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';

/** A card with the room beside it. */
const STEP = 148;
const STEPS_A_PRESS = 3;

export interface ArrowNames {
  back: string;
  forward: string;
}

/** Moves a row of cards for who has a mouse without a wheel for that. By keyboard the cards come into view by themselves. */
export function CarouselArrows({ row, names }: { row: HTMLElement; names: ArrowNames }) {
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

  const move = (steps: number) => {
    const left = row.scrollLeft + steps * STEP;
    // No card is left half hidden at the beginning.
    row.scrollTo({ left: left < STEP ? 0 : left, behavior: 'smooth' });
  };
  const arrow = (direction: 'back' | 'forward', steps: number) => (
    <button
      type="button"
      tabIndex={-1}
      className="CarouselArrow"
      data-direction={direction}
      aria-label={names[direction]}
      onClick={() => move(steps)}
    >
      <ChevronRightIcon />
    </button>
  );
  return (
    <>
      {hasBefore && arrow('back', -STEPS_A_PRESS)}
      {hasMore && arrow('forward', STEPS_A_PRESS)}
    </>
  );
}
