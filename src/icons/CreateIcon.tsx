/*
 * Plus sign. At equal size its 1.5 in a 16-unit box looks thicker than the default 1.75 in 24.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function CreateIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 16 16" weight={1.5}>
      <path d="M8 2v12M2 8h12" />
    </LineIcon>
  );
}
