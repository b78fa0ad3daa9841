import type { ComponentType } from 'react';
import './InfiniteList.css';

interface SkeletonsProps {
  of: ComponentType;
  count?: number;
}

export const Skeletons = ({ of: Item, count = 4 }: SkeletonsProps) => (
  <div className="InfiniteList--part" aria-busy="true">
    {Array.from({ length: count }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: all items are identical
      <Item key={index} />
    ))}
  </div>
);
