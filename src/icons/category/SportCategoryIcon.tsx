/*
 * Draws a sports shoe above a ball. The three short strokes under the sole are its studs, and the
 * pentagon on the ball is filled without a stroke.
 */
import type { IconProps } from '../IconFrame';
import { CategoryFrame } from './CategoryFrame';

export function SportCategoryIcon(props: IconProps) {
  return (
    <CategoryFrame {...props} viewBox="0 0 34 35">
      <path d="M3.25 5v8.25a3 3 0 0 0 3 3h21.75a3 3 0 0 0 3-3c0-2.6-1.7-4.2-4.2-4.6-3.3-.5-5.8-1.4-7.7-3.4L16.5 2.75c-1 2.4-3 3.75-5.6 3.75-3 0-5.8-.3-7.65-1.5ZM16.5 10l2.6-3.1M20.75 11.5l1.9-2.9M8 16.25v2.5M14 16.25v2.5M26 16.25v2.5" />
      <circle cx="18" cy="27" r="5.75" />
      <path d="m18 24.75 2.2 1.6-.85 2.6h-2.7l-.85-2.6Z" fill="currentColor" stroke="none" />
    </CategoryFrame>
  );
}
