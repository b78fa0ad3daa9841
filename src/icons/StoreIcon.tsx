/*
 * Draws a shopping basket with two slanted handles and two upright slots, in a box slightly wider
 * than tall.
 */
import type { IconProps } from './IconFrame';
import { MenuEntryFrame } from './MenuEntryFrame';

export function StoreIcon(props: IconProps) {
  return (
    <MenuEntryFrame {...props} viewBox="0 0 20 18">
      <path d="M1.25 7h17.5l-1.9 8.05a1.5 1.5 0 0 1-1.45 1.2H4.6a1.5 1.5 0 0 1-1.45-1.2L1.25 7ZM5.25 7 8.5 1.5M14.75 7 11.5 1.5M7.5 10.25v3M12.5 10.25v3" />
    </MenuEntryFrame>
  );
}
