import type { ComponentType } from 'react';
import './InfiniteList.css';

interface SkeletonsProps {
  /** What stands for one item: `ContactSkeletonRow`, `CardSkeleton`, or one of the screen's own. */
  of: ComponentType;
  count?: number;
}

/** Keeps the places of the next items of a list, laid out as they will be. */
export const Skeletons = ({ of: Item, count = 4 }: SkeletonsProps) => (
  <div className="InfiniteList--part" aria-busy="true">
    {Array.from({ length: count }, (_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: all are alike
      <Item key={place} />
    ))}
  </div>
);
