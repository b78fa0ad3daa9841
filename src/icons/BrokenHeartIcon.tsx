import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

/** For members who leave a group. */
export function BrokenHeartIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M12 6.75C10.4 4.9 8.6 4 6.9 4.2 4.4 4.5 3 6.6 3 9c0 4.3 4.6 8.2 9 11.25C16.4 17.2 21 13.3 21 9c0-2.4-1.4-4.5-3.9-4.8-1.7-.2-3.5.7-5.1 2.55Z" />
      <path d="m12 6.75-2 3.5 3.75 2-2.25 3.5" />
    </LineIcon>
  );
}
