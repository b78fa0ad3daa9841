import { type ReactNode, useEffect, useState } from 'react';
import { createInstance } from '@/lib/BaseStore';
import { GuestPanels } from './guests/GuestPanels';
import { NetworkStore, NetworkStoreContext } from './NetworkStore';
import { Notification } from './Notification';
import { InfoPanelPlace } from './people/InfoPanelPlace';
import { useIsPublic } from './useIsPublic';

/** What stands around the screens of the network, and stays while they change. */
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
      {isPublic ? <GuestPanels /> : <InfoPanelPlace />}
    </NetworkStoreContext>
  );
}
