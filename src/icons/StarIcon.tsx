/*
 * Draws a five-pointed star filled with currentColor. StarOutlineIcon repeats its path, so change
 * the two together.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function StarIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path
        fill="currentColor"
        d="m12 3.25 2.7 5.6 6.05.8-4.45 4.2 1.15 6.1L12 17l-5.45 2.95 1.15-6.1-4.45-4.2 6.05-.8Z"
      />
    </LineIcon>
  );
}
