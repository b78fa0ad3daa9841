/*
 * Draws two joined notes. The violet head has no stroke, and its radius of 5.6 nearly equals the
 * outlined head's 4.5 plus half the 2.25 stroke.
 */
import type { IconProps } from '../IconFrame';
import { CategoryFrame } from './CategoryFrame';

export function MusicCategoryIcon(props: IconProps) {
  return (
    <CategoryFrame {...props} viewBox="0 0 40 40">
      <circle cx="10" cy="31" r="4.5" />
      <path d="M14.5 31V9.5L34 5v21.5M14.5 16 34 11.5" />
      <circle cx="29.5" cy="26.5" r="5.6" fill="#6A43DB" stroke="none" />
    </CategoryFrame>
  );
}
