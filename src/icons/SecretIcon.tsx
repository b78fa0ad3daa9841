/*
 * Draws a key: a ring at the lower left, a diagonal shaft and two teeth.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function SecretIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="8" cy="16" r="4.25" />
      <path d="m11 13 8.75-8.75M16 8l2.75 2.75M13.25 10.75 15 12.5" />
    </LineIcon>
  );
}
