/*
 * Cross without a circle, larger than in CloseCircleIcon: it spans 11 units instead of 6.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function CloseIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="m6.5 6.5 11 11m0-11-11 11" />
    </LineIcon>
  );
}
