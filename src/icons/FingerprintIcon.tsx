import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function FingerprintIcon(props: IconProps) {
  return (
    <LineIcon {...props}>
      <path d="M4.4 8.2a8.75 8.75 0 0 1 14.3-1.9M3.4 14.5a12 12 0 0 0 .1-3.4M20.3 9.4c.5 2.3.4 5-.2 7.6M6.3 17.9c.9-2 1.2-4 1.1-6a4.65 4.65 0 0 1 9.3-.2c.1 3-.4 5.9-1.5 8.6M9.2 20.2c1.6-2.6 2.3-5.3 2.3-8.2" />
    </LineIcon>
  );
}
