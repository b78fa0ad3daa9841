/*
 * Paper plane heading to the upper right; the fold starts at the outline's tip, (20.6, 3.4).
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function PaperPlaneIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M20.6 3.4 3.5 9.1c-.5.17-.52.87-.03 1.07l6.88 2.82a1.2 1.2 0 0 1 .66.66l2.82 6.88c.2.49.9.47 1.07-.03L20.6 3.4ZM20.6 3.4l-9.9 9.9" />
    </LineIcon>
  );
}
