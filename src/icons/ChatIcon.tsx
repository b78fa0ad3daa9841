/*
 * Speech bubble with its tail at the lower left and two lines of text, all in one path.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function ChatIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <path d="M6.5 4.25h11a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3H12l-4.1 3.1a.7.7 0 0 1-1.15-.55v-2.55H6.5a3 3 0 0 1-3-3v-7a3 3 0 0 1 3-3ZM8 9h8M8 12.5h5" />
    </LineIcon>
  );
}
