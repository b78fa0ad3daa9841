import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function CalendarIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <rect x="3.75" y="5" width="16.5" height="15.5" rx="2.5" />
      <path d="M3.75 9.75h16.5M8 3v4M16 3v4M8.75 15l2.25 2.25 4.25-4.5" />
    </LineIcon>
  );
}
