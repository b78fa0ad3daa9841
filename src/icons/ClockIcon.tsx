/*
 * Clock face at about four o'clock; one path draws both hands through the centre.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function ClockIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="12" cy="12" r="8.75" />
      <path d="M12 7v5l3.25 2" />
    </LineIcon>
  );
}
