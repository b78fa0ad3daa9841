/*
 * Draws a person with part of a second one behind. The weight of 1.6 follows the spread props and
 * overrides a caller's.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function SocialIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 21 21" weight={1.6}>
      <circle cx="7.75" cy="6.75" r="3.5" />
      <path d="M1.5 18v-.75a4.5 4.5 0 0 1 4.5-4.5h3.5a4.5 4.5 0 0 1 4.5 4.5V18M13.75 3.45a3.5 3.5 0 0 1 0 6.6M16 12.9a4.5 4.5 0 0 1 3.5 4.35V18" />
    </LineIcon>
  );
}
