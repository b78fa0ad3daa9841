import { useLayoutEffect } from 'react';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { HeaderStore } from '@/stores/HeaderStore';
import { rowsOf } from './features';
import { preloadScreens } from './routing/tables';
import { SessionRecorderRouteTag } from './signedIn/SessionRecorderRouteTag';
import { UserStateRoutes } from './signedIn/UserStateRoutes';

preloadScreens(rowsOf('normal'));

/** What a signed-in user sees who is through the welcome steps. */
export default function AuthStack() {
  useLayoutEffect(() => {
    HeaderStore.show();
  }, []);

  return (
    <ExperimentsProvider>
      <UserStateRoutes />
      <SessionRecorderRouteTag />
    </ExperimentsProvider>
  );
}
