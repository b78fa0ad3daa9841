/*
 * Draws a monitor with two gears on it. The dashes of each outer circle are the teeth: 2π × 4.5 /
 * 1.767 is about 16, so eight dashes and eight gaps fit evenly. A new radius needs a new dash
 * length, and the butt caps keep the gaps open.
 */
import type { IconProps } from '../IconFrame';
import { CategoryFrame } from './CategoryFrame';

export function ProductivityCategoryIcon(props: IconProps) {
  return (
    <CategoryFrame {...props} viewBox="0 0 40 40">
      <rect x="4.5" y="5.5" width="31" height="22.5" rx="3" />
      <path d="M20 28v6.5M13 34.5h14" />
      <g strokeLinecap="butt">
        <circle cx="15.5" cy="17.75" r="2.75" strokeWidth="2" />
        <circle cx="15.5" cy="17.75" r="4.5" strokeWidth="2" strokeDasharray="1.767" />
        <circle cx="25.5" cy="14.25" r="1.9" strokeWidth="1.75" />
        <circle cx="25.5" cy="14.25" r="3.4" strokeWidth="1.75" strokeDasharray="1.335" />
      </g>
    </CategoryFrame>
  );
}
