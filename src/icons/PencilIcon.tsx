/*
 * Pencil pointing to the lower left; the second, short line marks off its upper end.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function PencilIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M4 20l1-4.25L16.1 4.65a1.9 1.9 0 0 1 2.7 0l.55.55a1.9 1.9 0 0 1 0 2.7L8.25 19 4 20ZM14 6.75 17.25 10" />
    </LineIcon>
  );
}
