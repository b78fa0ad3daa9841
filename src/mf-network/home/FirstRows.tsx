import { type ReactNode, Suspense, useEffect, useState } from 'react';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { type Outcome, RowOutcomes } from '../rows/RowOutcome';
import { SharingCardListSkeleton } from '../rows/SharingCardListSkeleton';

/** Maximum time in ms for which a slow row delays the others. */
const MAX_WAIT_MS = 2000;

function FirstRowsSkeleton({ onLate }: { onLate: () => void }) {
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
export function FirstRows({ children }: { children: (shouldLoadTogether: boolean) => ReactNode }) {
  const [shouldLoadTogether, setLoadTogether] = useState(true);
  const [stopWaiting] = useState(() => () => setLoadTogether(false));
  const [outcomes, setOutcomes] = useState<readonly Outcome[]>([]);
  const [registerOutcome] = useState(() => (outcome: Outcome) => {
    setOutcomes((all) => [...all, outcome]);
    return () => setOutcomes((all) => all.filter((one) => one !== outcome));
  });
  const failedOutcomes = outcomes.filter(({ retry }) => retry);
  const haveAllFailed = failedOutcomes.length > 0 && failedOutcomes.length === outcomes.length;
  return (
    <RowOutcomes value={registerOutcome}>
      <Suspense fallback={<FirstRowsSkeleton onLate={stopWaiting} />}>
        {children(shouldLoadTogether)}
      </Suspense>
      {haveAllFailed && (
        <ConnectionError
          failure={failedOutcomes[0]?.failure}
          onPress={() => failedOutcomes.forEach(({ retry }) => void retry?.())}
        />
      )}
    </RowOutcomes>
  );
}
