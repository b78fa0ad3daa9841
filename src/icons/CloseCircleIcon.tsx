/*
 * Cross inside a circle; the second m moves without drawing, which keeps the diagonals separate.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function CloseCircleIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="12" cy="12" r="9" />
      <path d="m9 9 6 6m0-6-6 6" />
    </LineIcon>
  );
}
