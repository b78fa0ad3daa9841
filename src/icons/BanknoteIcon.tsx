import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function BanknoteIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <rect x="2.75" y="6" width="18.5" height="12" rx="2.5" />
      <circle cx="12" cy="12" r="2.75" />
      <path d="M6.25 12h.01m11.49 0h.01" />
    </LineIcon>
  );
}
