/*
 * One complete person, and a second behind of whom just the right side of head and shoulder is
 * drawn.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export function PeopleIcon(props: IconProps) {
  return (
    <LineIcon {...props} viewBox="0 0 24 24">
      <circle cx="9" cy="8" r="3.5" />
      <path d="M2.75 19.5c0-3.3 2.8-5.5 6.25-5.5s6.25 2.2 6.25 5.5M15.5 4.75a3.5 3.5 0 0 1 0 6.5M17.5 14.4c2.3.7 3.75 2.6 3.75 5.1" />
    </LineIcon>
  );
}
