import { useState } from 'react';
import { useOnPageFocus } from './useOnPageFocus';

/**
 * Counts how often the user has returned to the page. As a dependency, it re-runs an effect on each return.
 */
export function usePageFocusCount(): number {
  const [returns, setReturns] = useState(0);
  useOnPageFocus(() => setReturns((count) => count + 1));
  return returns;
}
