import { Activity, type ReactNode, useEffect, useState } from 'react';
import { network } from '@/device/network';
import { firstScreen } from '@/lib/firstScreen';
import { ToastStore } from '@/stores/ToastStore';
import { MessageDialog } from '@/ui/messages/MessageDialog';
import { laterPicture } from '@/ui/pictures/laterPicture';
import { Text } from '@/ui/text/Text';
import { watchConnection } from './connectionWatch';

const OfflineIllustration = laterPicture(
  async () => (await import('@/icons/OfflineIllustration')).OfflineIllustration,
);

/** Hides the app while the device is offline, and warns when the connection is slow. */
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
    // Once it is needed there is no network to bring it.
    firstScreen.whenItStands().then(OfflineIllustration.preload).catch(console.warn);
  }, []);

  return (
    <>
      {/* What somebody has typed is there again when the network is. */}
      <Activity mode={isConnected ? 'visible' : 'hidden'}>{children}</Activity>
      <MessageDialog
        open={!isConnected}
        icon={<OfflineIllustration />}
        description={<Text id="NoConnection.body" />}
        onClose={async () => setConnected(await network.isConnected())}
      />
    </>
  );
}
