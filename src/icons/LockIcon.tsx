/*
 * Closed padlock; both ends of the shackle meet the body's top edge at y 10.5.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function LockIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <rect x="4.75" y="10.5" width="14.5" height="10" rx="2.5" />
      <path d="M8 10.5V7.25a4 4 0 0 1 8 0v3.25M12 14.5v2" />
    </LineIcon>
  );
}
