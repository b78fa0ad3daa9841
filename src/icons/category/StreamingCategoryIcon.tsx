/*
 * Draws a clapperboard with a play sign. The sign has a fixed violet fill and no stroke, while the
 * board and its slanted top take the stroke of the frame.
 */
import type { IconProps } from '../IconFrame';
import { CategoryFrame } from './CategoryFrame';

export function StreamingCategoryIcon(props: IconProps) {
  return (
    <CategoryFrame {...props} viewBox="0 0 40 40">
      <path d="M5.5 15.75h29v15.5a3 3 0 0 1-3 3h-23a3 3 0 0 1-3-3ZM5.5 15.75 4.4 11.6a2 2 0 0 1 1.4-2.45L30.6 2.5a1.5 1.5 0 0 1 1.85 1.05L33.6 8 5.5 15.75ZM12.5 7.4l3.7 5.4M21.5 5l3.7 5.4" />
      <path
        d="M17.25 20.4v9.2a.7.7 0 0 0 1.07.6l7.2-4.6a.7.7 0 0 0 0-1.2l-7.2-4.6a.7.7 0 0 0-1.07.6Z"
        fill="#6A43DB"
        stroke="none"
      />
    </CategoryFrame>
  );
}
