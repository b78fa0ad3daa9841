/*
 * Arrowhead pointing up, with its tip at (12, 8.75), halfway across the box.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function ChevronUpIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="m6 14.75 6-6 6 6" />
    </LineIcon>
  );
}
