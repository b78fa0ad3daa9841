import { type ReactNode, Suspense, useEffect, useState } from 'react';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { type Outcome, RowOutcomes } from '../rows/RowOutcome';
import { SharingCardListSkeleton } from '../rows/SharingCardListSkeleton';

/** Maximum time in ms for which a slow row delays the others. */
const MAX_WAIT_MS = 2000;

function Waiting({ onLate }: { onLate: () => void }) {
  useEffect(() => {
    const timer = setTimeout(onLate, MAX_WAIT_MS);
    return () => clearTimeout(timer);
  }, [onLate]);
  return (
    <>
      <SharingCardListSkeleton />
      <SharingCardListSkeleton />
    </>
  );
}

/**
 * Shows the first rows of a page together, so that an empty row causes no layout shift. Failed rows are
 * omitted. If no row has groups and one has failed, an error is shown.
 */
export function FirstRows({ children }: { children: (areTogether: boolean) => ReactNode }) {
  const [areTogether, setTogether] = useState(true);
  const [stopWaiting] = useState(() => () => setTogether(false));
  const [outcomes, setOutcomes] = useState<readonly Outcome[]>([]);
  const [register] = useState(() => (outcome: Outcome) => {
    setOutcomes((all) => [...all, outcome]);
    return () => setOutcomes((all) => all.filter((one) => one !== outcome));
  });
  const failed = outcomes.filter(({ retry }) => retry);
  const hasFailed = failed.length > 0 && failed.length === outcomes.length;
  return (
    <RowOutcomes value={register}>
      <Suspense fallback={<Waiting onLate={stopWaiting} />}>{children(areTogether)}</Suspense>
      {hasFailed && (
        <ConnectionError
          failure={failed[0]?.failure}
          onPress={() => failed.forEach(({ retry }) => void retry?.())}
        />
      )}
    </RowOutcomes>
  );
}
