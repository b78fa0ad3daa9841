/*
 * Two people whose raised arms meet in the middle, under short rays. The lines of 0.01 units
 * appear as dots 4 units wide, because LineIcon sets round caps.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function HiFiveIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 63 63" weight={3}>
      <circle cx="13" cy="26" r="6" />
      <circle cx="50" cy="26" r="6" />
      <path d="M4 57V48a9 9 0 0 1 9-9c8 0 12-5 18.5-18C38 34 42 39 50 39a9 9 0 0 1 9 9v9M18 57v-6M45 57v-6M31.5 5v7M21 8.5l3.5 5.5M42 8.5 38.5 14" />
      <path d="M10 12.5h.01M53 12.5h.01" strokeWidth="4" />
    </LineIcon>
  );
}
