import { useId } from 'react';
import { IconFrame, type IconProps } from './IconFrame';

/** Logo without the product name, in the brand colours. */
export function LogoMarkIcon(props: IconProps) {
  // Each icon needs its own gradient: one inside a hidden element isn't painted.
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
