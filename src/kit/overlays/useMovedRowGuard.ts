import { useCallback } from 'react';
import { guardMovedRow } from './clickGuard';

/**
 * Returns a ref that ignores accidental clicks on an element when it appears, and whenever `change` changes:
 * its position, or what a click on it does.
 */
export const useMovedRowGuard = (change: unknown) =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: React calls each new ref
  useCallback((element: Element | null) => guardMovedRow(element), [change]);
