import { IconFrame, type IconProps } from './IconFrame';

/** Offered to features: a white tick for coloured backgrounds. */
export function CheckIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 14 11">
      <path
        fill="none"
        stroke="#fff"
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="m2 5.75 3.5 3.25L12 2"
      />
    </IconFrame>
  );
}
