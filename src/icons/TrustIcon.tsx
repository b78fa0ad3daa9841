/*
 * Draws a zigzag line that climbs to an arrowhead, in a wide 20 by 12 box.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

/** Rising arrow. */
export function TrustIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 20 12" weight={1.5}>
      <path d="m1.25 10.5 5.5-5.5 4 4 7.75-7.5M13.5 1.5h5v5" />
    </LineIcon>
  );
}
