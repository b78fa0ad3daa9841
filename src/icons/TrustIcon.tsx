import { IconFrame, type IconProps } from './IconFrame';

/** A line that rises to an arrow head. */
export function TrustIcon(props: IconProps) {
  return (
    <IconFrame
      fill="none"
      stroke="currentColor"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...props}
      viewBox="0 0 20 12"
    >
      <path d="m1.25 10.5 5.5-5.5 4 4 7.75-7.5M13.5 1.5h5v5" />
    </IconFrame>
  );
}
