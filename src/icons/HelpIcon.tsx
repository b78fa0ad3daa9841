import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function HelpIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 19 19" weight={1.5}>
      <path d="M6.4 2.35a7.8 7.8 0 1 1-4.05 4.05M3.75 3.7v.05M7.4 7.55a2.15 2.15 0 1 1 3.25 1.85c-.72.43-1.15.86-1.15 1.6M9.5 13.4v.05" />
    </LineIcon>
  );
}
