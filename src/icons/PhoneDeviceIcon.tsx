/*
 * Draws a phone outline with a round button, a dot that takes a currentColor fill instead of a
 * stroke.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function PhoneDeviceIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <rect x="6.5" y="2.75" width="11" height="18.5" rx="2.5" />
      <circle cx="12" cy="18" r="1" fill="currentColor" stroke="none" />
    </LineIcon>
  );
}
