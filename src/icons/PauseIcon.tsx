/*
 * Two vertical bars 7 units apart, each a line with round ends.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function PauseIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M8.5 5.5v13m7-13v13" />
    </LineIcon>
  );
}
