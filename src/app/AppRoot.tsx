import { lazy, Suspense } from 'react';
import { isNative } from '@/device/platform';
import { FeedbackProvider } from '@/ui/messages/FeedbackProvider';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { RootOverlays } from '@/ui/overlays/RootOverlays';
import { App } from './App';
import { crashFallback } from './errors/crashFallback';
import { RouteErrorBoundary } from './errors/RouteErrorBoundary';
import { ServerError } from './errors/ServerError';
import { AppStatusGate } from './gates/AppStatusGate';
import { ConnectivityGuard } from './gates/ConnectivityGuard';
import { SupportedVersionGate } from './gates/SupportedVersionGate';
import { CurrentTokenExpiryTimer } from './listeners/TokenExpiryTimer';
import { ParamsReader } from './ParamsReader';
import { AppRouter } from './routing/AppRouter';
import { PageTurner } from './routing/PageTurner';

const PhoneListeners = lazy(() => import('./listeners/PhoneListeners'));
const VersionNotSupported = lazy(() => import('./gates/VersionNotSupported'));

/**
 * Providers and global components around all screens. The order matters: `ParamsReader` reads the start
 * address and publishes the router before `App` initializes the stores, and the gates hold `App` back until
 * the app is known to be available and its version supported.
 */
export function AppRoot() {
  return (
    <AppStatusGate>
      <ConnectivityGuard>
        <FeedbackProvider>
          <AppRouter>
            <Suspense>{isNative() && <PhoneListeners />}</Suspense>
            <CurrentTokenExpiryTimer />
            <ParamsReader />
            <RouteErrorBoundary fallback={<ServerError />}>
              <RootOverlays />
            </RouteErrorBoundary>
            <Suspense fallback={<TopProgressBar />}>
              <RouteErrorBoundary fallback={crashFallback()}>
                <SupportedVersionGate fallback={<VersionNotSupported />}>
                  <PageTurner>
                    <App />
                  </PageTurner>
                </SupportedVersionGate>
              </RouteErrorBoundary>
            </Suspense>
          </AppRouter>
        </FeedbackProvider>
      </ConnectivityGuard>
    </AppStatusGate>
  );
}
