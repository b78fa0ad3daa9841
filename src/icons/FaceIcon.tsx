import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function FaceIcon(props: IconProps) {
  return (
    <LineIcon {...props}>
      <path d="M3 7.5V5.5A2.5 2.5 0 0 1 5.5 3h2M16.5 3h2A2.5 2.5 0 0 1 21 5.5v2M21 16.5v2a2.5 2.5 0 0 1-2.5 2.5h-2M7.5 21h-2A2.5 2.5 0 0 1 3 18.5v-2" />
      <path d="M8.25 8.5v1.25M15.75 8.5v1.25M12.25 8.5v4h-1M8.5 15.5c2 1.6 5 1.6 7 0" />
    </LineIcon>
  );
}
