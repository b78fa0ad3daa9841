/*
 * Two interlocked chain links; the second path is the first one turned by 180 degrees around (12,
 * 12).
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function LinkIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M10 13.5a4.5 4.5 0 0 0 6.8.5l2.7-2.7a4.5 4.5 0 0 0-6.4-6.4l-1.5 1.5" />
      <path d="M14 10.5a4.5 4.5 0 0 0-6.8-.5l-2.7 2.7a4.5 4.5 0 0 0 6.4 6.4l1.5-1.5" />
    </LineIcon>
  );
}
