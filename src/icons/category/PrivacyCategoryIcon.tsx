/*
 * Draws a hat above a pair of glasses. The brim is a line in the path of the hat, and a small arc
 * joins the lenses.
 */
import type { IconProps } from '../IconFrame';
import { CategoryFrame } from './CategoryFrame';

export function PrivacyCategoryIcon(props: IconProps) {
  return (
    <CategoryFrame {...props} viewBox="0 0 35 35">
      <path d="M8.75 15.25 11 6.2a3 3 0 0 1 4.25-2 5 5 0 0 0 4.5 0 3 3 0 0 1 4.25 2l2.25 9.05M3 15.25h29" />
      <circle cx="9.75" cy="25.5" r="5.25" />
      <circle cx="25.25" cy="25.5" r="5.25" />
      <path d="M14.75 24.25a4 4 0 0 1 5.5 0" />
    </CategoryFrame>
  );
}
