/*
 * Draws a game controller in front of a box that is left open behind it. The strokes of length .02
 * are dots, whose size comes from the stroke width.
 */
import type { IconProps } from '../IconFrame';
import { CategoryFrame } from './CategoryFrame';

export function GamingCategoryIcon(props: IconProps) {
  return (
    <CategoryFrame {...props} viewBox="0 0 40 40">
      <path d="M6.5 16.5A2.5 2.5 0 0 1 4.5 14V8A2.5 2.5 0 0 1 7 5.5h26A2.5 2.5 0 0 1 35.5 8v6a2.5 2.5 0 0 1-2 2.45M10 11h9M29.5 11h.02" />
      <path d="M14 17.5h12a7 7 0 0 1 6.9 5.8l1.3 7.5a3.3 3.3 0 0 1-5.8 2.7L25.5 30h-11l-2.9 3.5a3.3 3.3 0 0 1-5.8-2.7l1.3-7.5a7 7 0 0 1 6.9-5.8ZM14.5 21.25v5M12 23.75h5M24 22.25h.02M27.5 25.25h.02" />
    </CategoryFrame>
  );
}
