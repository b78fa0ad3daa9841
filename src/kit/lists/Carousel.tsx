import { type ReactNode, useState } from 'react';
import { classNames } from '../classNames';
import { useIsWide } from '../hooks/useIsWide';
import { type ArrowNames, CarouselArrows } from './CarouselArrows';
import { InfiniteList, type InfiniteListProps } from './InfiniteList';
import './Carousel.css';

interface CarouselProps<Item>
  extends Omit<InfiniteListProps<Item>, 'horizontal' | 'rowsRef' | 'columnWidth'> {
  /** What a screen reader calls the arrows of wide screens. */
  arrows: ArrowNames;
  /** How much of its width a press on an arrow moves the row by. Such arrows show on a fading band, while a mouse is there. */
  share?: number;
}

/** A row of cards that moves sideways: under a finger, or by its arrows. */
export function Carousel<Item>({ arrows, share, className, ...list }: CarouselProps<Item>): ReactNode {
  const [row, setRow] = useState<HTMLElement | null>(null);
  const isWide = useIsWide();
  return (
    <div className={classNames('Carousel', share !== undefined && 'Carousel--fading', className)}>
      <InfiniteList {...list} horizontal rowsRef={setRow} />
      {isWide && row && <CarouselArrows row={row} names={arrows} share={share} />}
    </div>
  );
}
