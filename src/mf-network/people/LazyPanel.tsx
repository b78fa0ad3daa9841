import { type ReactNode, Suspense, useEffect, useEffectEvent, useState } from 'react';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { WaitingBar } from '@/kit/page/WaitingBar';
import { failureText } from '@/services/failureText';

interface LazyPanelProps {
  isOpen: boolean;
  close: () => void;
  children: ReactNode;
}

/** Closes a panel that can't be shown, so that the next click tries again. */
function FailedPanel({ failure, close }: { failure: unknown; close: () => void }) {
  const { setError } = useMicroFrontend();
  const report = useEffectEvent(() => {
    setError(failureText(failure));
    close();
  });
  useEffect(() => report(), []);
  return null;
}

/** Mounts a lazy-loaded panel when it is opened for the first time. */
export function LazyPanel({ isOpen, close, children }: LazyPanelProps) {
  const [wasOpened, setOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setOpened(true);
  return (
    wasOpened && (
      <ErrorBoundary
        resetBy={String(isOpen)}
        fallback={(failure) => isOpen && <FailedPanel failure={failure} close={close} />}
      >
        <Suspense fallback={isOpen && <WaitingBar />}>{children}</Suspense>
      </ErrorBoundary>
    )
  );
}
