/*
 * Arrowhead pointing right, with its tip at (15.25, 12), halfway down the box.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function ChevronRightIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="m9.25 6 6 6-6 6" />
    </LineIcon>
  );
}
