import { type ReactNode, Suspense, useEffect, useRef } from 'react';
import { dispatchPixel } from '@/services/pixel';
import { TopProgressBar } from '@/ui/TopProgressBar';
import { RouteCrashFallback } from '../errors/RouteCrashFallback';
import { RouteErrorBoundary } from '../errors/RouteErrorBoundary';

interface PixelProps {
  pixelName?: string;
  pixelData?: Record<string, unknown>;
}

/** Raises the page view when the row is shown; another parameter of the same row is no new view. */
function RoutePixel({ pixelName, pixelData }: PixelProps) {
  const data = useRef(pixelData);
  data.current = pixelData;
  useEffect(() => {
    if (pixelName) dispatchPixel(pixelName, data.current);
  }, [pixelName]);
  return null;
}

/** A screen that reports its own crash, shows progress while its code loads, and counts as a page view. */
export function TrackedRoute({ pixelName, pixelData, children }: PixelProps & { children: ReactNode }) {
  return (
    <RouteErrorBoundary fallback={<RouteCrashFallback />}>
      <Suspense fallback={<TopProgressBar />}>
        <RoutePixel pixelName={pixelName} pixelData={pixelData} />
        {children}
      </Suspense>
    </RouteErrorBoundary>
  );
}
