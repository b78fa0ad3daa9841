/*
 * Globe with two parallels. Its 2.25 units in a 30-unit box look about as thick as the default
 * 1.75 in 24.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function NetworkIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 30 30" weight={2.25}>
      <circle cx="15" cy="15" r="12" />
      <ellipse cx="15" cy="15" rx="5.25" ry="12" />
      <path d="M4.3 10.5h21.4M4.3 19.5h21.4" />
    </LineIcon>
  );
}
