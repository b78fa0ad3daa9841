/*
 * Bare tick in the text colour, unlike CheckIcon, whose stroke is fixed to white.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function CheckmarkIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="m5 12.75 4.5 4.5L19 7.25" />
    </LineIcon>
  );
}
