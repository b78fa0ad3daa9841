/*
 * Draws a loudspeaker with two arcs at its right for the sound waves.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function SoundIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M4 9.5v5h3.5l4.5 4v-13l-4.5 4zM15.5 9a4.25 4.25 0 0 1 0 6M18 6.5a7.8 7.8 0 0 1 0 11" />
    </LineIcon>
  );
}
