import { useState } from 'react';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { allowsMotion } from '@/kit/allowsMotion';
import type { ExperienceMedia } from '../ExperienceRecord';
import { StoryFilm } from './StoryFilm';
import { StoryPicture } from './StoryPicture';
import './StoryCarousel.css';

export function StoryCarousel({ content }: { content: readonly ExperienceMedia[] }) {
  // Keeps counting after the last item. Used as the `key` of the item, so that even a single item restarts.
  const [position, setPosition] = useState(0);
  const [isPlaying, setPlaying] = useState(allowsMotion);

  const count = content.length;
  const index = ((position % count) + count) % count;
  const item = content[index];
  if (!item) return null;
  const go = (steps: number) => setPosition(position + steps);
  const itemProps = { item, onEnd: () => go(1), bars: { index, count } };

  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset is only for form fields
    <section
      className="StoryCarousel"
      role="group"
      aria-roledescription="carosello"
      aria-label={`${index + 1} di ${count}`}
    >
      {item.isVideo ? (
        <StoryFilm key={position} {...itemProps} />
      ) : (
        <StoryPicture key={position} {...itemProps} isPlaying={isPlaying} setPlaying={setPlaying} />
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
