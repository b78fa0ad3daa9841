import { type ReactNode, Suspense, useEffect, useState } from 'react';
import { SharingCardListSkeleton } from '../rows/SharingCardListSkeleton';

/** A slow row holds up the others for so long. */
const PATIENCE_MS = 2000;

function Waiting({ onLate }: { onLate: () => void }) {
  useEffect(() => {
    const timer = setTimeout(onLate, PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [onLate]);
  return (
    <>
      <SharingCardListSkeleton />
      <SharingCardListSkeleton />
    </>
  );
}

/** The rows that a page opens with appear together: one that turns out to be empty moves nothing in sight. */
export function FirstRows({ children }: { children: (areTogether: boolean) => ReactNode }) {
  const [areTogether, setTogether] = useState(true);
  const [giveUp] = useState(() => () => setTogether(false));
  return <Suspense fallback={<Waiting onLate={giveUp} />}>{children(areTogether)}</Suspense>;
}
