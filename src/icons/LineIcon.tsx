import { IconFrame, type IconProps } from './IconFrame';

/** The frame of the icons that are drawn with the app's one line: 24 units wide, strokes of 1.75 with round ends. */
export function LineIcon(props: IconProps) {
  return (
    <IconFrame
      fill="none"
      stroke="currentColor"
      strokeWidth={1.75}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...props}
      viewBox="0 0 24 24"
    />
  );
}
