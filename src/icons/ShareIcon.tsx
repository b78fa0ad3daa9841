/*
 * Draws three rings joined by two lines, which stop at the edges so that none crosses an open
 * centre.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function ShareIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="17.75" cy="5.5" r="2.75" />
      <circle cx="6.25" cy="12" r="2.75" />
      <circle cx="17.75" cy="18.5" r="2.75" />
      <path d="m8.7 10.6 6.6-3.75M8.7 13.4l6.6 3.75" />
    </LineIcon>
  );
}
