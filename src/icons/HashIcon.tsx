/*
 * Hash sign; both uprights lean by the same 2.5 units over their height of 17.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function HashIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M4.5 9h16M3.5 15h16M10.25 3.5l-2.5 17M16.25 3.5l-2.5 17" />
    </LineIcon>
  );
}
