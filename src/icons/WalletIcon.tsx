import { IconFrame, type IconProps } from './IconFrame';

/** A card with a stripe; grey, as the other entries of a menu, unless the caller brings a style. */
export function WalletIcon(props: IconProps) {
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
      <rect x="1.25" y="3.75" width="17.5" height="13.5" rx="2.25" />
      <path d="M1.25 8.25h17.5M4.75 13.25h3" />
    </IconFrame>
  );
}
