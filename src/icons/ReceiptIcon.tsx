/*
 * Draws a receipt with a zigzag lower edge and two lines of text on it.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function ReceiptIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M5.75 3.5h12.5v17l-3.125-2L12 20.500l-3.125-2-3.125 2zM9 8.250h6M9 12.250h6" />
    </LineIcon>
  );
}
