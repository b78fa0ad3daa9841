import { IconFrame, type IconProps } from './IconFrame';

/** A question mark in a ring. */
export function SupportIcon(props: IconProps) {
  return (
    <IconFrame
      fill="none"
      stroke="currentColor"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...props}
      viewBox="0 0 20 20"
    >
      <circle cx="10" cy="10" r="8.25" />
      <path d="M7.8 7.9a2.25 2.25 0 1 1 3.4 1.95c-.75.45-1.2.9-1.2 1.65M10 14.1v.05" />
    </IconFrame>
  );
}
