/*
 * Draws the outline of a triangle pointing right, its corners rounded by small arcs.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function PlayIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M8 5.3v13.4a.6.6 0 0 0 .92.5l10.3-6.7a.6.6 0 0 0 0-1L8.92 4.8A.6.6 0 0 0 8 5.3Z" />
    </LineIcon>
  );
}
