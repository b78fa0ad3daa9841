import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { useLastValue } from '@/kit/hooks/useLastValue';
import { KitSnackbar } from '@/kit/messages/KitSnackbar';
import { type NetworkNotification, useNetworkStore } from './NetworkStore';

const DISPLAY_MS = 8000;

export function useShowNotification() {
  const store = useNetworkStore();
  return (severity: NetworkNotification['severity'], message: string) =>
    store.set('notification', { severity, message });
}

/** Message at the top of the page. Closes on navigation. */
export const Notification = observer(function Notification() {
  const store = useNetworkStore();
  const { pathname } = useLocation();
  const { notification } = store;
  const lastNotification = useLastValue(notification);

  // biome-ignore lint/correctness/useExhaustiveDependencies: closes the message on navigation
  useEffect(() => () => store.set('notification', undefined), [store, pathname]);

  return (
    <KitSnackbar
      open={notification !== undefined}
      onClose={() => store.set('notification', undefined)}
      variant={lastNotification?.severity}
      message={lastNotification?.message}
      time={DISPLAY_MS}
      placement="top"
    />
  );
});
