/*
 * Draws a question mark in a circle. Its dot is a .05 line that gets its size from the stroke.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function SupportIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 20 20" weight={1.5}>
      <circle cx="10" cy="10" r="8.25" />
      <path d="M7.8 7.9a2.25 2.25 0 1 1 3.4 1.95c-.75.45-1.2.9-1.2 1.65M10 14.1v.05" />
    </LineIcon>
  );
}
