/*
 * Draws a gear with eight teeth and a ring in its middle. The box is 20 by 21, so both shapes are
 * centred on 10, 10.5 and must move together.
 */
import type { IconProps } from './IconFrame';
import { MenuEntryFrame } from './MenuEntryFrame';

export function SettingsIcon(props: IconProps) {
  return (
    <MenuEntryFrame {...props} viewBox="0 0 20 21">
      <path d="m8.3 4.2.2-2.2h3l.2 2.2a6.5 6.5 0 0 1 1.5.6L15 3.5l2 2-1.3 1.8a6.5 6.5 0 0 1 .6 1.5l2.2.2v3l-2.2.2a6.5 6.5 0 0 1-.6 1.5l1.3 1.8-2 2-1.8-1.3a6.5 6.5 0 0 1-1.5.6l-.2 2.2h-3l-.2-2.2a6.5 6.5 0 0 1-1.5-.6L5 17.5l-2-2 1.3-1.8a6.5 6.5 0 0 1-.6-1.5L1.5 12V9l2.2-.2a6.5 6.5 0 0 1 .6-1.5L3 5.5l2-2 1.8 1.3a6.5 6.5 0 0 1 1.5-.6Z" />
      <circle cx="10" cy="10.5" r="2.75" />
    </MenuEntryFrame>
  );
}
