/*
 * Tile with a second one behind it, of which just the part that sticks out at the right and bottom
 * is drawn.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function GroupsIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 21 21" weight={1.6}>
      <rect x="2.25" y="2.25" width="11.5" height="11.5" rx="3" />
      <path d="M16.75 7.4a3 3 0 0 1 2 2.85v5.5a3 3 0 0 1-3 3h-5.5a3 3 0 0 1-2.85-2" />
    </LineIcon>
  );
}
