import type { ComponentType } from 'react';
import { MissingCode } from '@/kit/lazyScreen';
import { FailureScreen } from './FailureScreen';
import { ServerError } from './ServerError';

/** What stands in place of a screen whose code hasn't come. */
export type Substitute = ComponentType<{ failure: unknown; onRetry: () => void }>;

const LostPage: Substitute = ({ onRetry }) => <FailureScreen reason="unanswered" onRetry={onRetry} />;

/** Tells a screen whose code was lost on the way from one that crashed. */
export const crashFallback =
  (Lost: Substitute = LostPage) =>
  (failure: unknown) =>
    failure instanceof MissingCode ? (
      <Lost failure={failure} onRetry={() => window.location.reload()} />
    ) : (
      <ServerError />
    );
