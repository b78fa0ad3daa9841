import { IconFrame, type IconProps } from './IconFrame';

/** A person, head and shoulders; grey, as the other entries of a menu, unless the caller brings a style. */
export function ProfileIcon(props: IconProps) {
  return (
    <IconFrame
      fill="none"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={{ stroke: '#5f6165' }}
      {...props}
      viewBox="0 0 20 20"
    >
      <circle cx="10" cy="6" r="4" />
      <path d="M2.5 18.25v-.5a5 5 0 0 1 5-5h5a5 5 0 0 1 5 5v.5" />
    </IconFrame>
  );
}
