import { useState } from 'react';
import { useOnPageFocus } from './useOnPageFocus';

/**
 * Counts how often the user has returned to the page. As a dependency, it re-runs an effect on each return.
 */
export function usePageFocusCount(): number {
  const [count, setCount] = useState(0);
  useOnPageFocus(() => setCount((count) => count + 1));
  return count;
}
