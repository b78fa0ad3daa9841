import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function AlertIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="12" cy="12" r="9" />
      <path d="M12 7.5v5.25" />
      <circle cx="12" cy="16.25" r="1.1" fill="currentColor" stroke="none" />
    </LineIcon>
  );
}
