/*
 * Draws a paper plane in fixed violet outlines. The second path is the fold, which runs from the
 * nose to the inner corner.
 */
import { IconFrame, type IconProps } from './IconFrame';

export function SendIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 32 32">
      <g fill="none" stroke="#794BFF" strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
        <path d="M27.5 4.5 4.7 12.1c-.67.23-.7 1.16-.04 1.43l9.17 3.76c.4.16.72.48.88.88l3.76 9.17c.27.66 1.2.63 1.43-.04L27.5 4.5Z" />
        <path d="M27.5 4.5 14.3 17.7" />
      </g>
    </IconFrame>
  );
}
