/*
 * Bell in one path; the clapper is a short separate line below it.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function NotificationsIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M12 3.25a6 6 0 0 0-6 6v3.9l-1.6 2.75a.9.9 0 0 0 .78 1.35h13.64a.9.9 0 0 0 .78-1.35L18 13.15v-3.9a6 6 0 0 0-6-6ZM9.75 20.5h4.5" />
    </LineIcon>
  );
}
