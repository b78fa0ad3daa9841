/*
 * Draws a rounded square with two more behind it, of which only the top and right edges are drawn.
 */
import type { IconProps } from '../IconFrame';
import { CategoryFrame } from './CategoryFrame';

export function BundleCategoryIcon(props: IconProps) {
  return (
    <CategoryFrame {...props} viewBox="0 0 36 35">
      <rect x="3" y="13" width="19" height="19" rx="4.5" />
      <path d="M9 8h13.5a4.5 4.5 0 0 1 4.5 4.5V26M14 3h14a4.5 4.5 0 0 1 4.5 4.5v14" />
    </CategoryFrame>
  );
}
