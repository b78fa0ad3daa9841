import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function CameraIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M4.75 7.25H7.5l1.6-2.4c.2-.37.6-.6 1-.6h3.8c.4 0 .8.23 1 .6l1.6 2.4h2.75a2 2 0 0 1 2 2v8.5a2 2 0 0 1-2 2H4.75a2 2 0 0 1-2-2v-8.5a2 2 0 0 1 2-2Z" />
      <circle cx="12" cy="13" r="3.5" />
    </LineIcon>
  );
}
