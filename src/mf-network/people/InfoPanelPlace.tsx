import { Suspense, useState } from 'react';
import { lazyScreen } from '@/kit/lazyScreen';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { useInfoPanelState } from './infoPanelState';

const InfoPanel = lazyScreen(() => import('./InfoPanel'));

/** Brings the panel about administrators when it is first opened, from whichever screen. */
export function InfoPanelPlace() {
  const { open } = useInfoPanelState().value;
  const [wasOpened, setOpened] = useState(open);
  if (open && !wasOpened) setOpened(true);
  return (
    wasOpened && (
      <ErrorBoundary resetBy={String(open)}>
        <Suspense>
          <InfoPanel />
        </Suspense>
      </ErrorBoundary>
    )
  );
}
