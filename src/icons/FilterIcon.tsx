/*
 * Three lines with round knobs. Each line is interrupted where its knob sits: 8 ± 2.5 gives the
 * first gap, from 5.5 to 10.5.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function FilterIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 25 25">
      <path d="M3 6.5h2.5m5 0H22M3 12.5h11.5m5 0H22M3 18.5h2.5m5 0H22" />
      <circle cx="8" cy="6.5" r="2.5" />
      <circle cx="17" cy="12.5" r="2.5" />
      <circle cx="8" cy="18.5" r="2.5" />
    </LineIcon>
  );
}
