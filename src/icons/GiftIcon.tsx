/*
 * Gift box with a lid and a vertical ribbon; the two loops of the bow mirror each other around x
 * 12.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function GiftIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M3.5 8h17v4h-17zM5 12v8.25h14V12M12 8v12.25" />
      <path d="M12 8H8.25a2.1 2.1 0 1 1 2-2.75ZM12 8h3.75a2.1 2.1 0 1 0-2-2.75Z" />
    </LineIcon>
  );
}
