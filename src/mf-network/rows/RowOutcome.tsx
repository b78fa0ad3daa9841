import { createContext, useContext, useEffect } from 'react';

/** Result of loading a row. Empty on success. */
export interface Outcome {
  failure?: unknown;
  retry?: () => void;
}

/** Registers the outcome of a row. Returns a function that removes the outcome. */
export const RowOutcomes = createContext<((outcome: Outcome) => () => void) | undefined>(undefined);

/** Reports the outcome of a row while mounted. */
export function RowOutcome({ failure, retry }: Outcome) {
  const register = useContext(RowOutcomes);
  useEffect(() => register?.({ failure, retry }), [register, failure, retry]);
  return null;
}
