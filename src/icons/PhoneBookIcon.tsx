/*
 * Draws a white book with a green handset on a mint disc. The shapes set their own fixed colours,
 * and the view box comes after the spread props, so a caller can't replace it.
 */
import { IconFrame, type IconProps } from './IconFrame';

export function PhoneBookIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 32 32">
      <circle cx="16" cy="16" r="16" fill="#44E7B4" />
      <rect x="10.5" y="7.5" width="13" height="17" rx="2" fill="#fff" />
      <path
        fill="none"
        stroke="#fff"
        strokeWidth={1.75}
        strokeLinecap="round"
        d="M8.5 11.5h2M8.5 16h2M8.5 20.5h2"
      />
      <path
        fill="#14a97a"
        d="M14.6 12.1c.5-.5 1.2-.4 1.5.1l.7 1.2c.3.5.1 1-.3 1.4l-.4.4c.4.9 1 1.5 1.9 1.9l.4-.4c.4-.4.9-.6 1.4-.3l1.2.7c.5.3.6 1 .1 1.5-.7.7-1.5 1-2.4.8-2.5-.6-4.3-2.4-4.9-4.9-.2-.9.1-1.7.8-2.4z"
      />
    </IconFrame>
  );
}
