import type { ReactNode } from 'react';
import { ConnectionError } from '../messages/ConnectionError';
import { IntersectionTrigger } from './IntersectionTrigger';
import type { ListEnd as End } from './useEndReached';

/** More is on its way before somebody has come to the end. */
const AHEAD = { rootMargin: '800px 0px' };

interface ListEndProps {
  end: End;
  /** Stands where the next items will be. */
  children?: ReactNode;
}

/** What follows the last item: it loads more when it comes into view, and tells when that fails. */
export function ListEnd({ end, children }: ListEndProps) {
  if (end.isOver) return null;
  return (
    // After each load it asks anew whether it is in view.
    <IntersectionTrigger key={end.loads} onIntersect={end.onIntersect} options={AHEAD}>
      {end.failure ? (
        <ConnectionError failure={end.failure} isRetrying={end.isLoading} onPress={end.load} />
      ) : (
        children
      )}
    </IntersectionTrigger>
  );
}
