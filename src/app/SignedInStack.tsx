import { useEffect, useLayoutEffect } from 'react';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { guardRemovedRows } from '@/kit/lists/guardRemovedRows';
import { HeaderStore } from '@/stores/HeaderStore';
import { SessionRecorderRouteTag } from './signedIn/SessionRecorderRouteTag';
import { UserStateRoutes } from './signedIn/UserStateRoutes';

/** What a signed-in user sees who is through the welcome steps. */
export default function SignedInStack() {
  useLayoutEffect(() => {
    HeaderStore.show();
  }, []);
  useEffect(guardRemovedRows, []);

  return (
    <ExperimentsProvider>
      <UserStateRoutes />
      <SessionRecorderRouteTag />
    </ExperimentsProvider>
  );
}
