import { IconFrame, type IconProps } from './IconFrame';

/** A plus sign. */
export function CreateIcon(props: IconProps) {
  return (
    <IconFrame
      fill="none"
      stroke="currentColor"
      strokeWidth={1.5}
      strokeLinecap="round"
      {...props}
      viewBox="0 0 16 16"
    >
      <path d="M8 2v12M2 8h12" />
    </IconFrame>
  );
}
