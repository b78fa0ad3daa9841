import { type ReactNode, useEffect, useState } from 'react';
import { createInstance } from '@/lib/BaseStore';
import { GuestPanels } from './guests/GuestPanels';
import { NetworkStore, NetworkStoreContext } from './NetworkStore';
import { Notification } from './Notification';
import { LazyInfoPanel } from './people/LazyInfoPanel';
import { useIsPublic } from './useIsPublic';

/** Frame around all screens of the network. Stays mounted during navigation. */
export default function NetworkFrame({ children }: { children: ReactNode }) {
  const [store] = useState(() => createInstance(NetworkStore));
  const isPublic = useIsPublic();

  useEffect(() => {
    void store.restore();
  }, [store]);
  useEffect(() => {
    if (isPublic) void store.findMarketCountry();
  }, [store, isPublic]);

  return (
    <NetworkStoreContext value={store}>
      {children}
      <Notification />
      {isPublic ? <GuestPanels /> : <LazyInfoPanel />}
    </NetworkStoreContext>
  );
}
