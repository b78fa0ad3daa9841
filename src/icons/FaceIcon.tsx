/*
 * Outlined face with eyes, nose and smile. Its 4.5 units in a box 118 wide look about half as
 * thick as LineIcon's 1.75 in 24, so the lines become faint at small sizes.
 */
import { IconFrame, type IconProps } from './IconFrame';

/** A face between four corners, drawn finely for a large size. */
export function FaceIcon(props: IconProps) {
  return (
    <IconFrame
      fill="none"
      stroke="currentColor"
      strokeWidth={4.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...props}
      viewBox="0 0 118 114"
    >
      <path d="M5 33V18a14 14 0 0 1 14-14h16M83 4h16a14 14 0 0 1 14 14v15M113 81v15a14 14 0 0 1-14 14H83M35 110H19a14 14 0 0 1-14-14V81" />
      <path d="M38 39v9M80 39v9M60.5 39v22a4 4 0 0 1-4 4H54M39 78a30 30 0 0 0 40 0" />
    </IconFrame>
  );
}
