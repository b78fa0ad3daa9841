import { useEffect, useEffectEvent, useRef } from 'react';
import { PauseIcon } from '@/icons/PauseIcon';
import { PlayIcon } from '@/icons/PlayIcon';
import { imageUrl } from '@/services/imageUrl';
import type { ExperienceMedia } from '../ExperienceRecord';
import { StoryBars } from './StoryBars';

const DISPLAY_MS = 5000;

export interface StoryPartProps {
  item: ExperienceMedia;
  onEnd: () => void;
  bars: { index: number; count: number };
}

/** Calls `onEnd` after `DISPLAY_MS`, not counting pauses. */
function useTimer(isRunning: boolean, onEnd: () => void) {
  const remainingMs = useRef(DISPLAY_MS);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!isRunning) return undefined;
    const start = performance.now();
    const timer = setTimeout(() => end(), remainingMs.current);
    return () => {
      clearTimeout(timer);
      remainingMs.current -= performance.now() - start;
    };
  }, [isRunning]);
}

interface StoryPictureProps extends StoryPartProps {
  isPlaying: boolean;
  setPlaying: (isPlaying: boolean) => void;
}

/**
 * Picture of the carousel, shown for five seconds. All pictures share `isPlaying`, so that a pause also
 * applies to the next one.
 */
export function StoryPicture({ item, onEnd, bars, isPlaying, setPlaying }: StoryPictureProps) {
  useTimer(isPlaying, onEnd);
  return (
    <>
      <img src={imageUrl(item.src)} alt={item.alt ?? item.src} draggable={false} />
      <div className="StoryCarousel--controls">
        <button
          type="button"
          aria-label={isPlaying ? 'Pausa' : 'Riproduci'}
          onClick={() => setPlaying(!isPlaying)}
        >
          {isPlaying ? <PauseIcon /> : <PlayIcon />}
        </button>
      </div>
      <StoryBars {...bars} time={DISPLAY_MS} isRunning={isPlaying} />
    </>
  );
}
