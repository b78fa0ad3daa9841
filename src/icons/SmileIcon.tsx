/*
 * Draws a smiling face in a circle. The eyes are filled dots with their stroke turned off, so a
 * change of line weight doesn't enlarge them.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function SmileIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="12" cy="12" r="9" />
      <path d="M8.25 14.25c.8 1.35 2.15 2.1 3.75 2.1s2.95-.75 3.75-2.1" />
      <circle cx="9" cy="9.75" r="1.1" fill="currentColor" stroke="none" />
      <circle cx="15" cy="9.75" r="1.1" fill="currentColor" stroke="none" />
    </LineIcon>
  );
}
