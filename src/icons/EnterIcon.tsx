/*
 * Arrow pointing right into a door frame, which is left open on the arrow's side.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function EnterIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M14 3.75h4.25a2 2 0 0 1 2 2v12.5a2 2 0 0 1-2 2H14M3.75 12h11m-4-4.25L15 12l-4.25 4.25" />
    </LineIcon>
  );
}
