/*
 * Draws the ring of RadioOffIcon with a filled centre, so swapping the two keeps the outline in
 * place.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function RadioOnIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="12" cy="12" r="9" />
      <circle cx="12" cy="12" r="4.5" fill="currentColor" stroke="none" />
    </LineIcon>
  );
}
