import { lazy, useEffect } from 'react';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { HeaderStore } from '@/stores/HeaderStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { type RouteRow, RouteSwitch } from './routing/RouteSwitch';
import { UserStateRoutes } from './signedIn/UserStateRoutes';

const MissingSignupInfoPage = lazy(() => import('@/auth/MissingSignupInfoPage'));

const rows: RouteRow[] = [
  { path: '/complete-sign-up', exact: true, show: () => <MissingSignupInfoPage /> },
  { plain: true, show: () => <UserStateRoutes /> },
];

/** What a signed-in user sees who is through the welcome steps. */
export default function AuthStack() {
  useEffect(() => {
    HeaderStore.show();
    NavigationStore.gotoFrom();
    return () => {
      // Whoever has been inside goes on from there when the app comes back after a time offline.
      if (!NavigationStore.isBlocked) NavigationStore.setFrom();
    };
  }, []);

  return (
    <ExperimentsProvider>
      <RouteSwitch rows={rows} />
    </ExperimentsProvider>
  );
}
