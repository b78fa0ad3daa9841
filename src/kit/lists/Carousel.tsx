import { type ReactNode, useState } from 'react';
import { classNames } from '../classNames';
import { useIsWide } from '../hooks/useIsWide';
import { type ArrowNames, CarouselArrows } from './CarouselArrows';
import { InfiniteList, type InfiniteListProps } from './InfiniteList';
import './Carousel.css';

interface CarouselProps<Item>
  extends Omit<InfiniteListProps<Item>, 'horizontal' | 'rowsRef' | 'columnWidth'> {
  /** Accessible names of the arrow buttons, which only wide screens have. */
  arrows: ArrowNames;
  /**
   * Fraction of the visible width to scroll per click. When set, the arrows appear on hover only, on a fading
   * background.
   */
  share?: number;
}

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
