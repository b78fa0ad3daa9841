import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function CardIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <rect x="2.75" y="5.25" width="18.5" height="13.5" rx="2.5" />
      <path d="M2.75 9.75h18.5M6.5 14.75h3.5" />
    </LineIcon>
  );
}
