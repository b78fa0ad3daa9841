import { IconFrame, type IconProps } from './IconFrame';

/** A door with an arrow that points out; grey, as the other entries of a menu, unless the caller brings a style. */
export function LogoutIcon(props: IconProps) {
  return (
    <IconFrame
      fill="none"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={{ stroke: '#5f6165' }}
      {...props}
      viewBox="0 0 20 21"
    >
      <path d="M7.5 2.25H4.25a2 2 0 0 0-2 2v12.5a2 2 0 0 0 2 2H7.5M13.25 15l4.5-4.5-4.5-4.5M17.75 10.5h-10" />
    </IconFrame>
  );
}
