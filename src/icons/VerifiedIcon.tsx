/*
 * Stacks a filled shield, a faint inner outline and a check mark, in that order. With paintOrder
 * the white stroke is painted before the fill, which covers its inner half, so 2 of the 4 units
 * remain as a rim.
 */
import { IconFrame, type IconProps } from './IconFrame';

/** Green shield with a check mark, for users with a verified identity. */
export function VerifiedIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 28 28">
      <g fill="none" strokeLinecap="round" strokeLinejoin="round">
        <path
          d="M14 2.5 23.5 6v7.6c0 5.7-3.7 9.8-9.5 11.9-5.8-2.1-9.5-6.2-9.5-11.9V6Z"
          fill="#0eb66f"
          stroke="#fff"
          strokeWidth="4"
          paintOrder="stroke"
        />
        <path
          d="M14 5.1 21.2 7.7v6c0 4.3-2.7 7.4-7.2 9.2-4.5-1.8-7.2-4.9-7.2-9.2v-6Z"
          stroke="#fff"
          strokeOpacity=".65"
        />
        <path d="m9.9 14 2.9 2.9 5.4-5.7" stroke="#fff" strokeWidth="2.25" />
      </g>
    </IconFrame>
  );
}
