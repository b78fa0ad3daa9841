import { observer } from 'mobx-react-lite';
import { lazy, useEffect } from 'react';
import { Navigate, useLocation } from 'react-router';
import LogoutPage from '@/auth/LogoutPage';
import ResetPasswordRedirection from '@/auth/ResetPasswordRedirection';
import VerifyEmail from '@/auth/VerifyEmail';
import { EarlyExperiments } from '@/kit/experiments/ExperimentsProvider';
import { lazyScreen } from '@/kit/lazyScreen';
import { AppShellStore } from '@/stores/AppShellStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { ConnectionError } from '@/ui/messages/ConnectionError';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { type RouteRow, RouteSwitch } from './routing/RouteSwitch';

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

/**
 * Signing out and the links in mails work whatever the account lacks or the service fails to answer. Their code is here
 * at once: the user's state may soon lead elsewhere.
 */
const rows: RouteRow[] = [
  { path: '/logout', exact: true, plain: true, show: () => <LogoutPage /> },
  { path: ['/verify_email', '/verify-email'], show: () => <VerifyEmail /> },
  { path: '/reset-password', exact: true, show: () => <ResetPasswordRedirection /> },
  { plain: true, show: () => <UserRouter /> },
];

export const UserStatusSwitch = () => <RouteSwitch rows={rows} />;
