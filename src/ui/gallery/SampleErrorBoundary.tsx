import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';

/** Shows a rendering error in place of the failed sample only. */
export const SampleErrorBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={(failure) => <p className="Drawn--failure">Not drawn: {String(failure)}</p>}>
    {children}
  </ErrorBoundary>
);
