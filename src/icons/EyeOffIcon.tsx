/*
 * Crossed-out eye. The outline is broken where the diagonal passes, and of the iris just the half
 * below the diagonal is drawn.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function EyeOffIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M9.5 6.05A9.6 9.6 0 0 1 12 5.75c4 0 7.35 2.25 9.25 6.25a13.4 13.4 0 0 1-2.6 3.65M15.4 17.6a9 9 0 0 1-3.4.65C8 18.25 4.65 16 2.75 12a13 13 0 0 1 4-4.85" />
      <path d="M10.05 10.05a2.75 2.75 0 0 0 3.9 3.9M4 4l16 16" />
    </LineIcon>
  );
}
