import { useState } from 'react';
import { useReturn } from './useReturn';

/** How often somebody has come back to the page: for an effect that then begins anew. */
export function useReturns(): number {
  const [returns, setReturns] = useState(0);
  useReturn(() => setReturns((count) => count + 1));
  return returns;
}
