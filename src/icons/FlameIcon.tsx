import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

/** For popular groups. */
export const FlameIcon = (props: IconProps) => (
  <LineIcon {...props} viewBox="0 0 24 24">
    <path d="M12 3c1 3.5 5.5 5.5 5.5 10.5a5.5 5.5 0 0 1-11 0c0-2 .9-3.4 2-4.5.3 1.5 1 2.3 2 2.5C10 8.5 10.5 5.5 12 3Z" />
  </LineIcon>
);
