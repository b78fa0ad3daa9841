/*
 * Draws a shield with a check mark, both as subpaths of one path with a shared stroke.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function ShieldIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M12 3 4.75 5.5v5.75c0 4.5 3 8 7.25 9.75 4.25-1.75 7.25-5.25 7.25-9.75V5.5zM8.75 11.75 11 14l4.25-4.5" />
    </LineIcon>
  );
}
