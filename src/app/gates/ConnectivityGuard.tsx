import { Network } from '@capacitor/network';
import { Activity, type ReactNode, Suspense, useEffect, useState } from 'react';
import { lazyScreen } from '@/kit/lazyScreen';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { whenIdle } from '@/lib/whenIdle';
import { ToastStore } from '@/stores/ToastStore';
import { MessageDialog } from '@/ui/messages/MessageDialog';
import { Text } from '@/ui/text/Text';
import { watchConnection } from './connectionWatch';

const OfflineIllustration = lazyScreen(async () => ({
  default: (await import('@/icons/OfflineIllustration')).OfflineIllustration,
}));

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
    whenIdle().then(OfflineIllustration.preload).catch(console.warn);
  }, []);

  return (
    <>
      {/* What somebody has typed is there again when the network is. */}
      <Activity mode={isConnected ? 'visible' : 'hidden'}>{children}</Activity>
      <MessageDialog
        open={!isConnected}
        icon={
          <ErrorBoundary>
            <Suspense>
              <OfflineIllustration />
            </Suspense>
          </ErrorBoundary>
        }
        description={<Text id="NoConnection.body" />}
        onClose={async () => setConnected((await Network.getStatus()).connected)}
      />
    </>
  );
}
