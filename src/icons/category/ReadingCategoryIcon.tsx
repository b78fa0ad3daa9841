/*
 * Draws an open book. One closed outline holds both pages, and the line down from 20, 11 is the
 * spine between them.
 */
import type { IconProps } from '../IconFrame';
import { CategoryFrame } from './CategoryFrame';

export function ReadingCategoryIcon(props: IconProps) {
  return (
    <CategoryFrame {...props} viewBox="0 0 40 40">
      <path d="M20 11c-3.6-3.2-8.7-4.3-14-4a1.5 1.5 0 0 0-1.5 1.5v20.25A1.5 1.5 0 0 0 6 30.25c5.3-.2 10.4.8 14 4 3.6-3.2 8.7-4.2 14-4a1.5 1.5 0 0 0 1.5-1.5V8.5A1.5 1.5 0 0 0 34 7c-5.3-.3-10.4.8-14 4ZM20 11v23" />
    </CategoryFrame>
  );
}
