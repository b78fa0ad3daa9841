import { type ComponentType, Suspense } from 'react';
import { lazyScreen } from '@/kit/lazyScreen';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';

/**
 * An illustration that few people ever see: it weighs nothing until then, and its absence spoils no screen. `preload`
 * brings one that may be needed without a network.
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
