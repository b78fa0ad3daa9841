import { observer } from 'mobx-react-lite';
import { lazy, useEffect } from 'react';
import { AppShellStore } from '@/shell/AppShellStore';
import { UserStore } from '@/shell/UserStore';
import { ConnectionError } from '@/ui/ConnectionError';
import { TopProgressBar } from '@/ui/TopProgressBar';

const AuthStack = lazy(() => import('./AuthStack'));
const OnBoardingStack = lazy(() => import('./OnBoardingStack'));

function ExpiredSession() {
  useEffect(() => {
    void AppShellStore.endExpiredSession();
  }, []);
  return <TopProgressBar />;
}

/** Picks the router of somebody who is signed in. */
export const UserStatusSwitch = observer(function UserStatusSwitch() {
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
