import { useEffect, useLayoutEffect } from 'react';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { watchGoneRows } from '@/kit/lists/watchGoneRows';
import { HeaderStore } from '@/stores/HeaderStore';
import { SessionRecorderRouteTag } from './signedIn/SessionRecorderRouteTag';
import { UserStateRoutes } from './signedIn/UserStateRoutes';

/** What a signed-in user sees who is through the welcome steps. */
export default function SignedInStack() {
  useLayoutEffect(() => {
    HeaderStore.show();
  }, []);
  useEffect(watchGoneRows, []);

  return (
    <ExperimentsProvider>
      <UserStateRoutes />
      <SessionRecorderRouteTag />
    </ExperimentsProvider>
  );
}
