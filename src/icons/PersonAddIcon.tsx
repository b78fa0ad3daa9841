/*
 * Draws a person with a plus sign to the right, as thin outlines in a 24-unit box.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function PersonAddIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="9.5" cy="7.75" r="4" />
      <path d="M2.75 20.25v-.75a5 5 0 0 1 5-5h3.5a5 5 0 0 1 5 5v.75M18.5 8v6M15.5 11h6" />
    </LineIcon>
  );
}
