import { type ComponentType, type ReactNode, Suspense, useEffect, useEffectEvent } from 'react';
import { useLocation } from 'react-router';
import { MissingCode } from '@/kit/lazyScreen';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { dispatchPixel } from '@/services/pixel';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { RouteErrorBoundary } from '../errors/RouteErrorBoundary';
import { ServerError } from '../errors/ServerError';

interface PixelProps {
  pixelName?: string;
  pixelData?: Record<string, unknown>;
}

/** Raises the page view when the row is shown; another parameter of the same row is no new view. */
function RoutePixel({ pixelName, pixelData }: PixelProps) {
  const tell = useEffectEvent((name: string) => dispatchPixel(name, pixelData));
  useEffect(() => {
    if (pixelName) tell(pixelName);
  }, [pixelName]);
  return null;
}

/** What stands in place of a screen whose code hasn't come. */
export type Substitute = ComponentType<{ failure: unknown; onRetry: () => void }>;

const LostPage: Substitute = ({ onRetry }) => <ConnectionError isPage onPress={onRetry} />;

interface TrackedRouteProps extends PixelProps {
  Lost?: Substitute;
  children: ReactNode;
}

/**
 * A screen that reports its own crash, from which any other page leads on, shows progress while its code loads, and
 * counts as a page view.
 */
export function TrackedRoute({ pixelName, pixelData, Lost = LostPage, children }: TrackedRouteProps) {
  const { pathname } = useLocation();
  return (
    <RouteErrorBoundary
      resetBy={pathname}
      fallback={(failure, retry) => {
        if (!(failure instanceof MissingCode)) return <ServerError />;
        const load = () => {
          failure.forget();
          retry();
        };
        return <Lost failure={failure} onRetry={load} />;
      }}
    >
      <Suspense fallback={<TopProgressBar />}>
        <RoutePixel pixelName={pixelName} pixelData={pixelData} />
        {children}
      </Suspense>
    </RouteErrorBoundary>
  );
}
