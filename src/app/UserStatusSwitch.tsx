import { observer } from 'mobx-react-lite';
import { lazy, useEffect } from 'react';
import { useLocation } from 'react-router';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import { EarlyExperiments } from '@/kit/experiments/ExperimentsProvider';
import { useDeferredReady } from '@/kit/hooks/useDeferredReady';
import { isWide } from '@/kit/isWide';
import { lazyScreen } from '@/kit/lazyScreen';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { withTimeout } from '@/lib/withTimeout';
import { AppShellStore } from '@/stores/AppShellStore';
import { LandingStore } from '@/stores/LandingStore';
import { UserStore } from '@/stores/UserStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { FailureScreen } from './errors/FailureScreen';
import { rowsOf } from './features';
import { Header } from './frame/AppFrame';
import { Detour } from './landing/Detour';
import { PushNotificationListener } from './listeners/PushNotificationListener';
import { RouteSwitch } from './routing/RouteSwitch';
import { preloadScreens } from './routing/tables';

/** Maximum wait for the preloaded screens, as the requested screen may not be among them. */
const PRELOAD_TIMEOUT_MS = 1000;

/** Preloads the most visited screens and the header too, to avoid a second loading bar. */
const SignedInStack = lazyScreen(async () => {
  const screens = [preloadScreens(rowsOf('normal')), isWide() && Header.preload().catch(console.warn)];
  const [stack] = await Promise.all([
    import('./SignedInStack'),
    withTimeout(Promise.all(screens), PRELOAD_TIMEOUT_MS),
  ]);
  return stack;
});
const OnBoardingStack = lazy(() => import('./OnBoardingStack'));

function ExpiredSession() {
  useEffect(() => {
    void AppShellStore.endExpiredSession();
  }, []);
  return <TopProgressBar />;
}

const UserRouter = observer(function UserRouter() {
  const { pathname } = useLocation();
  const status = useDeferredReady(LandingStore.isUndecided ? 'PENDING' : UserStore.status.user, 'PENDING');
  const isSignedIn = status === 'SUCCESS' || status === 'SUCCESS_OB';
  const { stop: detourPath } = LandingStore;

  useEffect(() => {
    SignedInStack.preload().catch(console.warn);
  }, []);

  useEffect(() => {
    // Until the onboarding is finished, only the intermediate page `LandingStore.stop` counts as opened.
    const isReached = status === 'SUCCESS' || (isSignedIn && pathname === LandingStore.stop);
    if (isReached && isRouteOpen(pathname)) LandingStore.onPageOpened(pathname);
  }, [status, isSignedIn, pathname]);

  if (isSignedIn && detourPath && detourPath !== pathname && isRouteOpen(detourPath))
    return <Detour to={detourPath} />;

  switch (status) {
    case 'SUCCESS':
      return <SignedInStack />;
    case 'SUCCESS_OB':
      return <OnBoardingStack />;
    case 'EXPIRED':
      return <ExpiredSession />;
    case 'REFUSED':
      return <FailureScreen reason="refused" onRetry={UserStore.init} />;
    case 'ERROR':
      return <FailureScreen reason="unanswered" onRetry={UserStore.init} />;
    default:
      return (
        <>
          <EarlyExperiments />
          <TopProgressBar />
        </>
      );
  }
});

const rows = [...rowsOf('signedIn'), { plain: true, show: () => <UserRouter /> }];

export default function UserStatusSwitch() {
  return (
    <MVCacheConfig>
      <PushNotificationListener />
      <RouteSwitch rows={rows} />
    </MVCacheConfig>
  );
}
