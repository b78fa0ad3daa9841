import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { network } from '@/device/network';
import { firstScreen } from '@/lib/firstScreen';
import { ToastStore } from '@/stores/ToastStore';
import { MessageDialog } from '@/ui/messages/MessageDialog';
import { lazyPicture } from '@/ui/pictures/lazyPicture';
import { Text } from '@/ui/text/Text';
import './ConnectivityGuard.css';
import { watchConnection } from './connectionWatch';

const OfflineIllustration = lazyPicture(
  async () => (await import('@/icons/OfflineIllustration')).OfflineIllustration,
);

/** Covers the app while the device is offline, and warns when the connection is slow. */
export function ConnectivityGuard({ children }: { children: ReactNode }) {
  const [isConnected, setConnected] = useState(true);

  useEffect(
    () =>
      watchConnection({
        onConnected: setConnected,
        onSlow: () => ToastStore.error('SlowConnection.description'),
      }),
    [],
  );

  useEffect(() => {
    // Preloaded, as it can't be loaded while offline.
    firstScreen.whenReady().then(OfflineIllustration.preload).catch(console.warn);
  }, []);

  // Hidden by CSS only, so that the app stays mounted and keeps the user's input.
  useLayoutEffect(() => {
    document.documentElement.toggleAttribute('data-offline', !isConnected);
  }, [isConnected]);

  return (
    <>
      {children}
      <MessageDialog
        open={!isConnected}
        icon={<OfflineIllustration />}
        description={<Text id="NoConnection.body" />}
        onClose={network.recheck}
      />
    </>
  );
}
