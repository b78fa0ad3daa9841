/*
 * Draws a head facing right with a brain inside. The right half of the brain mirrors the left
 * around x 19.25: the x steps change sign and the sweep flags flip.
 */
import type { IconProps } from '../IconFrame';
import { CategoryFrame } from './CategoryFrame';

export function EducationCategoryIcon(props: IconProps) {
  return (
    <CategoryFrame {...props} viewBox="0 0 40 40">
      <path d="M12 35.5v-6A13.5 13.5 0 0 1 6 18.25C6 10.9 11.9 5 19.25 5c7.2 0 12.9 5.6 13.2 12.6l2.4 4.7a1.2 1.2 0 0 1-1.07 1.75H32.5V28a3 3 0 0 1-3 3H26v4.5" />
      <path d="M19.25 12.25a2.9 2.9 0 0 0-5.5.9 3 3 0 0 0-1.5 5 3 3 0 0 0 2.7 4.6 2.7 2.7 0 0 0 4.3-.5ZM19.25 12.25a2.9 2.9 0 0 1 5.5.9 3 3 0 0 1 1.5 5 3 3 0 0 1-2.7 4.6 2.7 2.7 0 0 1-4.3-.5" />
    </CategoryFrame>
  );
}
