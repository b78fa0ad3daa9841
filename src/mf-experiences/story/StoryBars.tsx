import type { CSSProperties } from 'react';

interface StoryBarsProps {
  place: number;
  count: number;
  /** Progress of a video, from 0 to 1. */
  progress?: number;
  /** Display time of a picture, in ms. The bar is animated by CSS. */
  time?: number;
  isRunning?: boolean;
}

/** One progress bar for each item of the story. */
export const StoryBars = ({ place, count, progress, time, isRunning }: StoryBarsProps) => (
  <div className="StoryBars" aria-hidden>
    {Array.from({ length: count }, (_, part) => {
      const isCurrent = part === place;
      const style: CSSProperties = isCurrent
        ? { width: `${(progress ?? 0) * 100}%` }
        : { width: part < place ? '100%' : 0 };
      const run = isCurrent && time && { animationDuration: `${time}ms` };
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts keep their places
        <span key={part}>
          <i style={run || style} data-run={run ? isRunning : undefined} />
        </span>
      );
    })}
  </div>
);
