/*
 * Draws a pushpin: a closed outline for the head and a separate line for the needle.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function PinIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M8.5 3.75h7l-.9 6.1 2.9 3.4v1.5h-11v-1.5l2.9-3.4-.9-6.1ZM12 14.75v5.75" />
    </LineIcon>
  );
}
