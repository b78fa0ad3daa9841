/*
 * Monitor on a stand; the stem starts at the screen's lower edge, 4 + 12.5 = 16.5.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function DesktopDeviceIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <rect x="3" y="4" width="18" height="12.5" rx="2" />
      <path d="M12 16.5v3.75M8 20.25h8" />
    </LineIcon>
  );
}
