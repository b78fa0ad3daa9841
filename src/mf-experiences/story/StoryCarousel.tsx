import { type PointerEvent, useRef, useState } from 'react';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { wantsMotion } from '@/kit/wantsMotion';
import type { ExperienceMedia } from '../ExperienceRecord';
import { StoryFilm } from './StoryFilm';
import { StoryPicture } from './StoryPicture';
import { useIsSeen } from './useIsSeen';
import './StoryCarousel.css';

/** A shorter way of the finger is a press. */
const SWIPE = 40;

interface StoryCarouselProps {
  content: readonly ExperienceMedia[];
  /** Something lies over it. */
  isCovered: boolean;
}

/** Films and pictures one after the other, for as long as somebody looks. Arrows, keys and swipes lead on and back. */
export function StoryCarousel({ content, isCovered }: StoryCarouselProps) {
  const frame = useRef<HTMLElement>(null);
  const isSeen = useIsSeen(frame) && !isCovered;
  // Counts on, so that the only one of a story begins anew.
  const [turn, setTurn] = useState(0);
  const [isPlaying, setPlaying] = useState(wantsMotion);
  const from = useRef(0);

  const count = content.length;
  const place = ((turn % count) + count) % count;
  const item = content[place];
  if (!item) return null;
  const go = (steps: number) => setTurn(turn + steps);
  const swipe = ({ clientX }: PointerEvent) => {
    const way = clientX - from.current;
    if (Math.abs(way) >= SWIPE) go(way < 0 ? 1 : -1);
  };
  const shown = { item, isSeen, onEnd: () => go(1), bars: { place, count } };

  return (
    // biome-ignore lint/a11y/useSemanticElements: no set of fields
    <section
      ref={frame}
      className="StoryCarousel"
      role="group"
      aria-roledescription="carosello"
      aria-label={`${place + 1} di ${count}`}
      onPointerDown={({ clientX }) => {
        from.current = clientX;
      }}
      onPointerUp={swipe}
      onKeyDown={({ key }) => {
        if (key === 'ArrowRight') go(1);
        if (key === 'ArrowLeft') go(-1);
      }}
    >
      {item.isVideo ? (
        <StoryFilm key={turn} {...shown} />
      ) : (
        <StoryPicture key={turn} {...shown} isPlaying={isPlaying} setPlaying={setPlaying} />
      )}
      <button type="button" className="StoryCarousel--back" aria-label="Precedente" onClick={() => go(-1)}>
        <ChevronRightIcon />
      </button>
      <button type="button" className="StoryCarousel--next" aria-label="Successivo" onClick={() => go(1)}>
        <ChevronRightIcon />
      </button>
    </section>
  );
}
