/*
 * Tick inside a circle, both stroked in the text colour that LineIcon sets on their group.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function CheckCircleIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="12" cy="12" r="9" />
      <path d="m8 12.4 2.8 2.8L16 9.5" />
    </LineIcon>
  );
}
