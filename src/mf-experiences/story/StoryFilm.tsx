import { useEffect, useRef, useState } from 'react';
import { FullScreenIcon } from '@/icons/FullScreenIcon';
import { PauseIcon } from '@/icons/PauseIcon';
import { PlayIcon } from '@/icons/PlayIcon';
import { SoundIcon } from '@/icons/SoundIcon';
import { SoundOffIcon } from '@/icons/SoundOffIcon';
import { allowsMotion } from '@/kit/allowsMotion';
import { imageUrl } from '@/services/imageUrl';
import { StoryBars } from './StoryBars';
import type { StoryPartProps } from './StoryPicture';

/** Names of the fullscreen method in different browsers. iPhones only support `webkitEnterFullscreen`. */
const fullscreenMethods = [
  'requestFullscreen',
  'webkitRequestFullscreen',
  'webkitEnterFullscreen',
  'msRequestFullscreen',
] as const;

function openFullScreen(video: HTMLVideoElement | null) {
  const methods = video as Partial<Record<(typeof fullscreenMethods)[number], () => unknown>> | null;
  const method = fullscreenMethods.find((name) => methods?.[name]);
  if (method) void methods?.[method]?.();
}

/** Video of the carousel. Starts without sound, as browsers require for autoplay. */
export function StoryFilm({ item, onEnd, bars }: StoryPartProps) {
  const videoElement = useRef<HTMLVideoElement>(null);
  const [isPlaying, setPlaying] = useState(allowsMotion);
  const [isMuted, setMuted] = useState(true);
  const [progress, setProgress] = useState(0);

  useEffect(() => {
    // The browser may block autoplay. The user can still start the video with the button.
    if (isPlaying) videoElement.current?.play().catch(console.warn);
    else videoElement.current?.pause();
  }, [isPlaying]);

  return (
    <>
      <video
        ref={videoElement}
        src={imageUrl(item.src)}
        muted={isMuted}
        playsInline
        disablePictureInPicture
        onTimeUpdate={({ currentTarget: { currentTime, duration } }) =>
          setProgress(currentTime / duration || 0)
        }
        onEnded={onEnd}
      />
      <div className="StoryCarousel--controls">
        <button
          type="button"
          aria-label={isMuted ? 'Attiva l’audio' : 'Disattiva l’audio'}
          onClick={() => setMuted(!isMuted)}
        >
          {isMuted ? <SoundOffIcon /> : <SoundIcon />}
        </button>
        <button
          type="button"
          aria-label={isPlaying ? 'Pausa' : 'Riproduci'}
          onClick={() => setPlaying(!isPlaying)}
        >
          {isPlaying ? <PauseIcon /> : <PlayIcon />}
        </button>
        <button
          type="button"
          aria-label="Schermo intero"
          onClick={() => openFullScreen(videoElement.current)}
        >
          <FullScreenIcon />
        </button>
      </div>
      <StoryBars {...bars} progress={progress} />
    </>
  );
}
