/*
 * Arrow leaving a frame to the right, through its open side, with the menu defaults of
 * MenuEntryFrame.
 */
import type { IconProps } from './IconFrame';
import { MenuEntryFrame } from './MenuEntryFrame';

export function LogoutIcon(props: IconProps) {
  return (
    <MenuEntryFrame {...props} viewBox="0 0 20 21">
      <path d="M7.5 2.25H4.25a2 2 0 0 0-2 2v12.5a2 2 0 0 0 2 2H7.5M13.25 15l4.5-4.5-4.5-4.5M17.75 10.5h-10" />
    </MenuEntryFrame>
  );
}
