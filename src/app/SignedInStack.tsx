import { useEffect, useState } from 'react';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { guardRemovedRows } from '@/kit/lists/guardRemovedRows';
import { HeaderStore } from '@/stores/HeaderStore';
import { SessionRecorderRouteTag } from './signedIn/SessionRecorderRouteTag';
import { UserStateRoutes } from './signedIn/UserStateRoutes';

/** Routes of signed-in users who have finished the onboarding. */
export default function SignedInStack() {
  // Not in an effect: the page would be painted without the header first, and then jump.
  useState(() => HeaderStore.show());
  useEffect(guardRemovedRows, []);

  return (
    <ExperimentsProvider>
      <UserStateRoutes />
      <SessionRecorderRouteTag />
    </ExperimentsProvider>
  );
}
