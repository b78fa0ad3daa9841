import type { PropsWithChildren, ReactNode } from 'react';
import { ConnectionError } from '../messages/ConnectionError';
import type { ListEnd as End } from './useEndReached';
import { useInView } from './useInView';

/** More is on its way before somebody has come to the end. */
const AHEAD = '800px 0px';

/** Tells when the user has nearly scrolled to a place. */
function IntersectionTrigger({ onIntersect, children }: PropsWithChildren<Pick<End, 'onIntersect'>>) {
  return (
    <div ref={useInView(onIntersect, AHEAD)} className="IntersectionTrigger">
      {children}
    </div>
  );
}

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
    <IntersectionTrigger key={end.loads} onIntersect={end.onIntersect}>
      {end.failure ? (
        <ConnectionError failure={end.failure} isRetrying={end.isLoading} onPress={end.load} />
      ) : (
        children
      )}
    </IntersectionTrigger>
  );
}
