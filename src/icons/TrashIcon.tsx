/*
 * Draws a bin with a lid, a handle and two grooves, all in one path that shares a stroke.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function TrashIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M4 6.75h16M9 6.75V5a1.5 1.5 0 0 1 1.5-1.5h3A1.5 1.5 0 0 1 15 5v1.75M6 6.75l.8 11.9a2 2 0 0 0 2 1.85h6.4a2 2 0 0 0 2-1.85l.8-11.9M10 11v5.25M14 11v5.25" />
    </LineIcon>
  );
}
