/*
 * Draws a rounded triangle with an exclamation mark, whose bar is a stroke and whose dot is a fill
 * without one.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function WarningIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M10.45 4.4 2.9 17.5a1.8 1.8 0 0 0 1.55 2.7h15.1a1.8 1.8 0 0 0 1.55-2.7L13.55 4.4a1.8 1.8 0 0 0-3.1 0ZM12 9.25v4.25" />
      <circle cx="12" cy="16.75" r="1.1" fill="currentColor" stroke="none" />
    </LineIcon>
  );
}
