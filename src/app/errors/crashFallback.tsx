import type { ComponentType } from 'react';
import { MissingCode } from '@/kit/lazyScreen';
import { FailureScreen } from './FailureScreen';
import { ServerError } from './ServerError';

/** What stands in place of a screen whose code hasn't come. */
export type Substitute = ComponentType<{ failure: unknown; onRetry: () => void }>;

const LostPage: Substitute = ({ onRetry }) => <FailureScreen reason="unanswered" onRetry={onRetry} />;

/** Tells a screen whose code was lost on the way, and can be asked for again, from one that crashed. */
export const crashFallback =
  (Lost: Substitute = LostPage) =>
  (failure: unknown, retry: () => void) => {
    if (!(failure instanceof MissingCode)) return <ServerError />;
    const load = () => {
      failure.forget();
      retry();
    };
    return <Lost failure={failure} onRetry={load} />;
  };
