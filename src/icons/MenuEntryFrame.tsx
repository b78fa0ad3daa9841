import { IconFrame, type IconProps } from './IconFrame';

/** The frame of the icons in the menu: grey lines, unless the caller brings a style. */
export function MenuEntryFrame(props: IconProps) {
  return (
    <IconFrame
      fill="none"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={{ stroke: '#5f6165' }}
      {...props}
    />
  );
}
