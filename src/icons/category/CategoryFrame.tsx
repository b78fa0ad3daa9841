import { IconFrame, type IconProps } from '../IconFrame';

/** The frame of the category icons: their line suits the larger size in which they are shown. */
export function CategoryFrame(props: IconProps) {
  return (
    <IconFrame
      fill="none"
      stroke="currentColor"
      strokeWidth={2.25}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...props}
    />
  );
}
