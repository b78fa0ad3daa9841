/*
 * Draws a heartbeat line, one open path with a peak and a dip.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function PulseIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M2.75 12.5H7l2.5-7.25 4.75 13.5 2.5-6.25h4.5" />
    </LineIcon>
  );
}
