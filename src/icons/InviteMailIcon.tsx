/*
 * White envelope with speed lines on a violet disc, in fixed colours. IconFrame fills shapes by
 * default, so the group turns the fill off; otherwise the envelope would be a solid shape in the
 * text colour.
 */
import { IconFrame, type IconProps } from './IconFrame';

export function InviteMailIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 32 32">
      <circle cx="16" cy="16" r="16" fill="#7A4DFF" />
      <g fill="none" stroke="#fff" strokeWidth={1.75} strokeLinecap="round" strokeLinejoin="round">
        <path d="M12.5 10.5h11a1.5 1.5 0 0 1 1.5 1.5v8a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 11 20v-8a1.5 1.5 0 0 1 1.5-1.5Z" />
        <path d="m11.5 11.5 6.5 5 6.5-5M5.5 13H8M4.5 16H8M5.5 19H8" />
      </g>
    </IconFrame>
  );
}
