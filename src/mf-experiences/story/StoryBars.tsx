import type { CSSProperties } from 'react';

interface StoryBarsProps {
  index: number;
  count: number;
  /** Progress of a video, from 0 to 1. */
  progress?: number;
  /** Display time of a picture, in ms. The bar is animated by CSS. */
  time?: number;
  isRunning?: boolean;
}

export const StoryBars = ({ index, count, progress, time, isRunning }: StoryBarsProps) => (
  <div className="StoryBars" aria-hidden>
    {Array.from({ length: count }, (_, part) => {
      const isCurrent = part === index;
      const style: CSSProperties = isCurrent
        ? { width: `${(progress ?? 0) * 100}%` }
        : { width: part < index ? '100%' : 0 };
      const animationStyle = isCurrent && time && { animationDuration: `${time}ms` };
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: the order never changes
        <span key={part}>
          <i style={animationStyle || style} data-run={animationStyle ? isRunning : undefined} />
        </span>
      );
    })}
  </div>
);
