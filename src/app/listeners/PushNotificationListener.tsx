import { reaction } from 'mobx';
import { useEffect } from 'react';
import { AppShellStore } from '@/stores/AppShellStore';

/** Lazy-loads the code, as most sessions receive no push message. */
async function showMessage(message: typeof AppShellStore.onesignalNotification) {
  if (!message) return;
  const { showPush } = await import('./showPush');
  // Meanwhile, a newer message may have arrived or the user may have signed out.
  if (message === AppShellStore.onesignalNotification) showPush(message);
}

export function PushNotificationListener() {
  useEffect(
    () =>
      reaction(
        () => AppShellStore.onesignalNotification,
        (message) => void showMessage(message).catch(console.warn),
      ),
    [],
  );
  return null;
}
