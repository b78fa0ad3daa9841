import { useState } from 'react';
import { useOnPageFocus } from './useOnPageFocus';

/** How often somebody has come back to the page: for an effect that then begins anew. */
export function usePageFocusCount(): number {
  const [returns, setReturns] = useState(0);
  useOnPageFocus(() => setReturns((count) => count + 1));
  return returns;
}
