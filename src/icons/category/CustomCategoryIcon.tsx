/*
 * Draws an atom: a filled nucleus and the same ellipse at 0, 60 and 120 degrees. Each rotation
 * names the centre 20, 20, because SVG otherwise turns around the origin.
 */
import type { IconProps } from '../IconFrame';
import { CategoryFrame } from './CategoryFrame';

export function CustomCategoryIcon(props: IconProps) {
  return (
    <CategoryFrame {...props} viewBox="0 0 40 40">
      <circle cx="20" cy="20" r="3" fill="currentColor" stroke="none" />
      <ellipse cx="20" cy="20" rx="15.5" ry="6" />
      <ellipse cx="20" cy="20" rx="15.5" ry="6" transform="rotate(60 20 20)" />
      <ellipse cx="20" cy="20" rx="15.5" ry="6" transform="rotate(120 20 20)" />
    </CategoryFrame>
  );
}
