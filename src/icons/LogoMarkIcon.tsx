import { useId } from 'react';
import { IconFrame, type IconProps } from './IconFrame';

/** The logo's line on its own, in the colours of the brand. */
export function LogoMarkIcon(props: IconProps) {
  // Each has a gradient of its own: that of a hidden one paints nothing.
  const id = useId();
  return (
    <IconFrame {...props} viewBox="0 0 41 41">
      <linearGradient id={id} gradientUnits="userSpaceOnUse" x1="4" y1="7" x2="37" y2="34">
        <stop stopColor="#fc5c72" />
        <stop offset=".25" stopColor="#e35e90" />
        <stop offset="1" stopColor="#6564fd" />
      </linearGradient>
      <path
        fill="none"
        stroke={`url(#${id})`}
        strokeWidth={7}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M4.5 33.5v-18.5a8 8 0 0 1 16 0v18.5v-18.5a8 8 0 0 1 16 0v18.5"
      />
    </IconFrame>
  );
}
