import { observer } from 'mobx-react-lite';
import { lazy, useEffect } from 'react';
import { Navigate, useLocation } from 'react-router';
import LogoutPage from '@/auth/LogoutPage';
import { AppShellStore } from '@/shell/AppShellStore';
import { NavigationStore } from '@/shell/NavigationStore';
import { UserStore } from '@/shell/UserStore';
import { ConnectionError } from '@/ui/ConnectionError';
import { TopProgressBar } from '@/ui/TopProgressBar';
import { matchRow } from './routing/matchRow';

const AuthStack = lazy(() => import('./AuthStack'));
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
export const UserStatusSwitch = observer(function UserStatusSwitch() {
  const { pathname } = useLocation();
  // Not a matter of the routers: whatever the account lacks or the service fails to answer, its user can leave.
  if (matchRow({ path: '/logout', exact: true }, pathname)) return <LogoutPage />;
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
      return <TopProgressBar />;
  }
});
