/*
 * Magnifying glass; the handle runs along the diagonal from the lens to the lower right.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function MagnifierIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="10.75" cy="10.75" r="6.75" />
      <path d="m15.75 15.75 4.75 4.75" />
    </LineIcon>
  );
}
