/*
 * Draws three people, with the darker middle one on top. The opacity belongs to the outer group,
 * so the figures are blended as one layer; set on each shape, it would let the side figures show
 * through the middle one.
 */
import { IconFrame, type IconProps } from '../IconFrame';

export function GroupCategoryIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 25 26">
      <g opacity=".78">
        <g fill="#a79bf5">
          <circle cx="5.75" cy="9.5" r="2.75" />
          <circle cx="19.25" cy="9.5" r="2.75" />
          <path d="M1.5 20.25a.75.75 0 0 1-.75-.75v-1a5 5 0 0 1 10 0v1.75ZM14.25 20.25V18.5a5 5 0 0 1 10 0v1a.75.75 0 0 1-.75.75Z" />
        </g>
        <circle cx="12.5" cy="8" r="3.75" fill="#6a3ff0" />
        <path
          d="M5.75 22v-2a6.75 6.75 0 0 1 13.5 0v2a.75.75 0 0 1-.75.75h-12a.75.75 0 0 1-.75-.75Z"
          fill="#6a3ff0"
        />
      </g>
    </IconFrame>
  );
}
