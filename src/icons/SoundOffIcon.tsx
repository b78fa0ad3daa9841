/*
 * Draws the loudspeaker of SoundIcon with a cross in place of the waves.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function SoundOffIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M4 9.5v5h3.5l4.5 4v-13l-4.5 4zM16 9.5l5 5m0-5-5 5" />
    </LineIcon>
  );
}
