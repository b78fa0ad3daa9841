/*
 * Draws a magnifying glass in a fixed violet, which the group sets once for both the lens and the
 * handle.
 */
import { IconFrame, type IconProps } from './IconFrame';

export function SearchIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 24 24">
      <g fill="none" stroke="#794BFF" strokeWidth={1.5} strokeLinecap="round">
        <circle cx="11" cy="11" r="7" />
        <path d="m16.25 16.25 4.25 4.25" />
      </g>
    </IconFrame>
  );
}
