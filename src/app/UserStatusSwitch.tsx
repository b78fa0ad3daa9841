import { observer } from 'mobx-react-lite';
import { lazy, useEffect } from 'react';
import { Navigate, useLocation } from 'react-router';
import { EarlyExperiments } from '@/kit/experiments/ExperimentsProvider';
import { lazyScreen } from '@/kit/lazyScreen';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { AppShellStore } from '@/stores/AppShellStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { rowsOf } from './features';
import { RouteSwitch } from './routing/RouteSwitch';

const AuthStack = lazyScreen(() => import('./AuthStack'));
const OnBoardingStack = lazy(() => import('./OnBoardingStack'));

/** The page from which `NavigationStore` lets nobody go. */
const MANDATORY = '/complete-sign-up';

function ExpiredSession() {
  useEffect(() => {
    void AppShellStore.endExpiredSession();
  }, []);
  return <TopProgressBar />;
}

/** Picks the router of somebody who is signed in. */
const UserRouter = observer(function UserRouter() {
  const { pathname } = useLocation();

  useEffect(() => {
    // Its code comes while the user is loaded.
    AuthStack.preload().catch(console.warn);
  }, []);

  // The browser's way back leads out of the page that has to be finished first, to screens whose links do nothing.
  if (NavigationStore.isBlocked && pathname !== MANDATORY) return <Navigate to={MANDATORY} replace />;

  switch (UserStore.status.user) {
    case 'SUCCESS':
      return <AuthStack />;
    case 'SUCCESS_OB':
      return <OnBoardingStack />;
    case 'EXPIRED':
      return <ExpiredSession />;
    case 'REFUSED':
    case 'ERROR':
      return <ConnectionError isPage onPress={() => void UserStore.init()} />;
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

export const UserStatusSwitch = () => <RouteSwitch rows={rows} />;
