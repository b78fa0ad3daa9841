/*
 * Two sheets; the outline of the rear one stops at the edges of the front one, so no hidden lines
 * show.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export const CopyIcon = (props: IconProps) => (
  <LineIcon {...props} viewBox="0 0 24 24">
    <rect x="8.5" y="8.5" width="11.5" height="11.5" rx="2.5" />
    <path d="M15.5 8.5V6.5A2.5 2.5 0 0 0 13 4H6.5A2.5 2.5 0 0 0 4 6.5V13a2.5 2.5 0 0 0 2.5 2.5h2" />
  </LineIcon>
);
