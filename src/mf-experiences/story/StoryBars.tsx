import type { CSSProperties } from 'react';

interface StoryBarsProps {
  place: number;
  count: number;
  /** How far a film has come, from 0 to 1. */
  progress?: number;
  /** How long a picture stays. Its bar moves by itself. */
  time?: number;
  isRunning?: boolean;
}

/** How far the story has come: a bar for each part. */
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
