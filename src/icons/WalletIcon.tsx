/*
 * Draws a wallet as a rounded rectangle with a line across it and a short stroke below.
 */
import type { IconProps } from './IconFrame';
import { MenuEntryFrame } from './MenuEntryFrame';

export function WalletIcon(props: IconProps) {
  return (
    <MenuEntryFrame {...props} viewBox="0 0 20 21">
      <rect x="1.25" y="3.75" width="17.5" height="13.5" rx="2.25" />
      <path d="M1.25 8.25h17.5M4.75 13.25h3" />
    </MenuEntryFrame>
  );
}
