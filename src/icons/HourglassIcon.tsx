/*
 * Hourglass whose two sides mirror each other and touch at (12, 12), which closes the waist to a
 * point.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function HourglassIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M6.5 3.25h11M6.5 20.75h11M8 3.25v3.5c0 2.5 4 3.75 4 5.25s-4 2.75-4 5.25v3.5m8-17.5v3.5c0 2.5-4 3.75-4 5.25s4 2.75 4 5.25v3.5" />
    </LineIcon>
  );
}
