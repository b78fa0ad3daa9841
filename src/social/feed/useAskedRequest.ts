import { useEffect, useState } from 'react';
import { useSearchParams } from 'react-router';
import { AppShellStore } from '@/stores/AppShellStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { isToJoin, type NotificationItem } from '@/stores/notifications/NotificationItem';
import { consumeQueryParameter } from './consumeQueryParameter';

interface AskedRequest {
  isIt: (item: NotificationItem) => boolean;
}

/** A link names the notification, or the wish to join that it tells of. */
const askedBy = (notificationId: string | null, requestId: unknown): AskedRequest => ({
  isIt: ({ id, type, data }) =>
    notificationId
      ? String(id) === notificationId
      : isToJoin(type) && String(data.sharingRequestId) === String(requestId),
});

/** Each link asks once: a reload, a way back or the next log-in doesn't ask again. */
function forgetLink() {
  const { sharingRequestId, ...params } = NavigationStore.params;
  NavigationStore.set('params', params);
  AppShellStore.set('params.sharingRequestId', null);
  consumeQueryParameter('notificationId');
}

/**
 * The request that a link is about, such as that of a mail. Anybody can write such a link, also into a page of their own, so
 * it answers nothing, whatever it says: it only leads there. For observers.
 */
export function useAskedRequest(): AskedRequest | undefined {
  const notificationId = useSearchParams()[0].get('notificationId');
  const { sharingRequestId } = NavigationStore.params;
  const [asked, setAsked] = useState<AskedRequest>();
  useEffect(() => {
    if (!notificationId && !sharingRequestId) return;
    setAsked(askedBy(notificationId, sharingRequestId));
    forgetLink();
  }, [notificationId, sharingRequestId]);
  return asked;
}
