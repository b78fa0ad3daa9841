import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function ArrowBackIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M20 12H4.5m6.25-6.5L4.25 12l6.5 6.5" />
    </LineIcon>
  );
}
