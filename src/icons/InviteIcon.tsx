/*
 * Gift box for menus. MenuEntryFrame makes it grey unless a color is passed, and fixes the stroke
 * at 1.5.
 */
import type { IconProps } from './IconFrame';
import { MenuEntryFrame } from './MenuEntryFrame';

export function InviteIcon(props: IconProps) {
  return (
    <MenuEntryFrame {...props} viewBox="0 0 20 21">
      <path d="M1.75 6.75h16.5v4H1.75zM3.25 10.75v8h13.5v-8M10 6.75v12M10 6.75H6.4a2.1 2.1 0 1 1 2-2.7ZM10 6.75h3.6a2.1 2.1 0 1 0-2-2.7Z" />
    </MenuEntryFrame>
  );
}
