/*
 * Draws the star of StarIcon as an outline only, and adds a small filled dot at the upper right.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function StarOutlineIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="m12 3.25 2.7 5.6 6.05.8-4.45 4.2 1.15 6.1L12 17l-5.45 2.95 1.15-6.1-4.45-4.2 6.05-.8Z" />
      <circle cx="20.25" cy="4.25" r="1.25" fill="currentColor" stroke="none" />
    </LineIcon>
  );
}
