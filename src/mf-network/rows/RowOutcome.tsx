import { createContext, useContext, useEffect } from 'react';

/** Result of loading a row: a failure with a retry function, or success without either. */
export interface Outcome {
  failure?: unknown;
  retry?: () => void;
}

/** Callback that registers the outcome of each row below it. Returns a function that removes the outcome. */
export const RowOutcomes = createContext<((outcome: Outcome) => () => void) | undefined>(undefined);

/** Reports the outcome of a row while mounted. */
export function RowOutcome({ failure, retry }: Outcome) {
  const register = useContext(RowOutcomes);
  useEffect(() => register?.({ failure, retry }), [register, failure, retry]);
  return null;
}
