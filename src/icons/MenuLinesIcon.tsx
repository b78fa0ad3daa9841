/*
 * Three equal lines, 5.5 units apart and centred on y 12.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function MenuLinesIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M4 6.5h16M4 12h16M4 17.5h16" />
    </LineIcon>
  );
}
