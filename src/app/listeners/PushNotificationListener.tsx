import { reaction } from 'mobx';
import { useEffect } from 'react';
import { AppShellStore } from '@/stores/AppShellStore';

/** Most visits get no message: the code that shows one comes with the first. */
async function show(message: typeof AppShellStore.onesignalNotification) {
  if (!message) return;
  const { showPush } = await import('./showPush');
  // A newer one may have come meanwhile, or the user may have left.
  if (message === AppShellStore.onesignalNotification) showPush(message);
}

/** Shows each push message that comes while the app is open. */
export function PushNotificationListener() {
  useEffect(
    () =>
      reaction(
        () => AppShellStore.onesignalNotification,
        (message) => void show(message).catch(console.warn),
      ),
    [],
  );
  return null;
}
