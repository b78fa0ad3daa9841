/*
 * White letter f on a blue disc, in fixed colours. Without its own fill of none, the f would
 * inherit currentColor and fill up.
 */
import { IconFrame, type IconProps } from './IconFrame';

export function FacebookIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 24 24">
      <circle cx="12" cy="12" r="12" fill="#3B5998" />
      <path
        fill="none"
        stroke="#fff"
        strokeWidth={2.75}
        d="M16 6.25h-1.25a2.5 2.5 0 0 0-2.5 2.5V19.5M8.75 12h6.75"
      />
    </IconFrame>
  );
}
