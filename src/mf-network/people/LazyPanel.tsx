import { type ReactNode, Suspense, useState } from 'react';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';

/** Mounts a lazy-loaded panel when it is opened for the first time. */
export function LazyPanel({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [wasOpened, setOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setOpened(true);
  return (
    wasOpened && (
      <ErrorBoundary resetBy={String(isOpen)}>
        <Suspense>{children}</Suspense>
      </ErrorBoundary>
    )
  );
}
