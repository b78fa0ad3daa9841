/*
 * Draws a head and shoulders on MenuEntryFrame, in a 20-unit box instead of 24.
 */
import type { IconProps } from './IconFrame';
import { MenuEntryFrame } from './MenuEntryFrame';

export function ProfileIcon(props: IconProps) {
  return (
    <MenuEntryFrame {...props} viewBox="0 0 20 20">
      <circle cx="10" cy="6" r="4" />
      <path d="M2.5 18.25v-.5a5 5 0 0 1 5-5h5a5 5 0 0 1 5 5v.5" />
    </MenuEntryFrame>
  );
}
