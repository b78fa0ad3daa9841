import { type ReactNode, Suspense, useEffect, useEffectEvent } from 'react';
import { useLocation } from 'react-router';
import { firstScreen } from '@/lib/firstScreen';
import { dispatchPixel } from '@/services/pixel';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { crashFallback, type Substitute } from '../errors/crashFallback';
import { RouteErrorBoundary } from '../errors/RouteErrorBoundary';

interface PixelProps {
  pixelName?: string;
  pixelData?: Record<string, unknown>;
}

/** Notes that the screen beside it is there, and raises its page view; another parameter of the same row is no new view. */
function RoutePixel({ pixelName, pixelData }: PixelProps) {
  const tell = useEffectEvent((name: string) => dispatchPixel(name, pixelData));
  useEffect(() => {
    if (pixelName) tell(pixelName);
  }, [pixelName]);
  useEffect(firstScreen.stands, []);
  return null;
}

interface TrackedRouteProps extends PixelProps {
  Lost?: Substitute;
  children: ReactNode;
}

/**
 * A screen that reports its own crash, from which any other page leads on, shows progress while its code loads, and
 * counts as a page view.
 */
export function TrackedRoute({ pixelName, pixelData, Lost, children }: TrackedRouteProps) {
  const { pathname } = useLocation();
  return (
    <RouteErrorBoundary resetBy={pathname} fallback={crashFallback(Lost)}>
      <Suspense fallback={<TopProgressBar />}>
        <RoutePixel pixelName={pixelName} pixelData={pixelData} />
        {children}
      </Suspense>
    </RouteErrorBoundary>
  );
}
