import { createContext, useContext, useEffect } from 'react';

/** A row has groups, or it has failed and can be tried again. */
export interface Outcome {
  failure?: unknown;
  retry?: () => void;
}

/** Hears what becomes of the rows below it; gives the way to take that back. */
export const RowOutcomes = createContext<((outcome: Outcome) => () => void) | undefined>(undefined);

/** Stands in a row, or in its place, for as long as that holds. */
export function RowOutcome({ failure, retry }: Outcome) {
  const tell = useContext(RowOutcomes);
  useEffect(() => tell?.({ failure, retry }), [tell, failure, retry]);
  return null;
}
