/*
 * Four separate corner brackets, each made of two sides 4.5 units long.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function FullScreenIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M4.5 9V4.5H9M15 4.5h4.5V9M19.5 15v4.5H15M9 19.5H4.5V15" />
    </LineIcon>
  );
}
