import { type ReactNode, Suspense, useEffect, useEffectEvent } from 'react';
import { type Params, useLocation } from 'react-router';
import { firstScreen } from '@/lib/firstScreen';
import { dispatchPixel } from '@/services/pixel';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import type { RouteRow } from '@/ui/page/Feature';
import { crashFallback, type LoadErrorFallback } from '../errors/crashFallback';
import { RouteErrorBoundary } from '../errors/RouteErrorBoundary';

interface PixelProps {
  row: RouteRow;
  params: Params;
}

/**
 * Sends the page-view event and marks the first screen as ready. Rendered next to the screen, so that its
 * effects run once the screen has loaded. Navigation within the same row sends no further event.
 */
function RoutePixel({ row, params }: PixelProps) {
  const sendPageView = useEffectEvent((name: string) => dispatchPixel(name, { ...row.pixelData, ...params }));
  useEffect(() => {
    if (row.pixelName) sendPageView(row.pixelName);
  }, [row]);
  useEffect(firstScreen.markReady, []);
  return null;
}

interface TrackedRouteProps extends PixelProps {
  LoadError?: LoadErrorFallback;
  children: ReactNode;
}

/**
 * Adds a loading bar, the page-view event and an error boundary to a screen. Navigation resets the error
 * boundary.
 */
export function TrackedRoute({ row, params, LoadError, children }: TrackedRouteProps) {
  const { pathname } = useLocation();
  return (
    <RouteErrorBoundary resetBy={pathname} fallback={crashFallback(LoadError)}>
      <Suspense fallback={<TopProgressBar />}>
        <RoutePixel row={row} params={params} />
        {children}
      </Suspense>
    </RouteErrorBoundary>
  );
}
