import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function BackspaceIcon(props: IconProps) {
  return (
    <LineIcon {...props}>
      <path d="M8.9 5h9.6A2.5 2.5 0 0 1 21 7.5v9a2.5 2.5 0 0 1-2.5 2.5H8.9a2 2 0 0 1-1.5-.7L2.5 12l4.9-6.3A2 2 0 0 1 8.9 5ZM11.5 9.5l5 5M16.5 9.5l-5 5" />
    </LineIcon>
  );
}
