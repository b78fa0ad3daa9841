import { useLayoutEffect } from 'react';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { HeaderStore } from '@/stores/HeaderStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStateRoutes } from './signedIn/UserStateRoutes';

/** What a signed-in user sees who is through the welcome steps. */
export default function AuthStack() {
  useLayoutEffect(() => {
    HeaderStore.show();
    NavigationStore.gotoFrom();
    return () => {
      // Whoever has been inside goes on from there when the app comes back after a time offline.
      if (!NavigationStore.isBlocked) NavigationStore.setFrom();
    };
  }, []);

  return (
    <ExperimentsProvider>
      <UserStateRoutes />
    </ExperimentsProvider>
  );
}
