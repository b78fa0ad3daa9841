import type { ComponentType } from 'react';
import { MissingCode } from '@/kit/lazyScreen';
import { FailureScreen } from './FailureScreen';
import { ServerError } from './ServerError';

/** Shown instead of a screen whose code failed to load. */
export type LoadErrorFallback = ComponentType<{ failure: unknown; onRetry: () => void }>;

const FullPageLoadError: LoadErrorFallback = ({ onRetry }) => (
  <FailureScreen reason="unanswered" onRetry={onRetry} />
);

/** Fallback for error boundaries. Distinguishes between code that failed to load and a crash. */
export const crashFallback =
  (LoadError: LoadErrorFallback = FullPageLoadError) =>
  (failure: unknown) =>
    failure instanceof MissingCode ? (
      <LoadError failure={failure} onRetry={() => window.location.reload()} />
    ) : (
      <ServerError />
    );
