/*
 * Draws an empty ring, the same outer circle as in RadioOnIcon.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function RadioOffIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="12" cy="12" r="9" />
    </LineIcon>
  );
}
