import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';

/** What can't be drawn says so, and takes nothing beside it along. */
export const Drawn = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={(failure) => <p className="Drawn--failure">Not drawn: {String(failure)}</p>}>
    {children}
  </ErrorBoundary>
);
