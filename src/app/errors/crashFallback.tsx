import type { ComponentType } from 'react';
import { ScreenLoadError } from '@/lib/ScreenLoadError';
import { FailureScreen } from './FailureScreen';
import { ServerError } from './ServerError';

export type LoadErrorFallback = ComponentType<{ failure: unknown; onRetry: () => void }>;

const FullPageLoadError: LoadErrorFallback = ({ onRetry }) => (
  <FailureScreen reason="unanswered" onRetry={onRetry} />
);

/** Error-boundary fallback for both crashes and code that failed to load. */
export const crashFallback =
  (LoadError: LoadErrorFallback = FullPageLoadError) =>
  (failure: unknown) =>
    failure instanceof ScreenLoadError ? (
      <LoadError failure={failure} onRetry={() => window.location.reload()} />
    ) : (
      <ServerError />
    );
