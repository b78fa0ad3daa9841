/*
 * Draws a map marker, a drop with its tip at the bottom and a ring inside it.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function PlaceIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M12 21s-6.75-5.6-6.75-11a6.75 6.75 0 0 1 13.5 0C18.75 15.4 12 21 12 21Z" />
      <circle cx="12" cy="10" r="2.25" />
    </LineIcon>
  );
}
