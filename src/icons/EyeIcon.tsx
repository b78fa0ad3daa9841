/*
 * Open eye: an upper and a lower curve meet at the corners, with the iris as a circle in the
 * centre.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function EyeIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M2.75 12c1.9-4 5.25-6.25 9.25-6.25S19.35 8 21.25 12c-1.9 4-5.25 6.25-9.25 6.25S4.65 16 2.75 12Z" />
      <circle cx="12" cy="12" r="2.75" />
    </LineIcon>
  );
}
