import { type ComponentType, Suspense } from 'react';
import { lazyScreen } from '@/kit/lazyScreen';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';

/**
 * Lazy-loaded illustration for rarely seen states. Renders nothing if it fails to load. Call `preload` for
 * illustrations that may be needed offline.
 */
export function lazyPicture(load: () => Promise<ComponentType>) {
  const Picture = lazyScreen(async () => ({ default: await load() }));
  const show = () => (
    <ErrorBoundary>
      <Suspense>
        <Picture />
      </Suspense>
    </ErrorBoundary>
  );
  return Object.assign(show, { preload: Picture.preload });
}
