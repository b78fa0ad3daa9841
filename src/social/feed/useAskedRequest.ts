import { useCallback, useEffect, useState } from 'react';
import { useSearchParams } from 'react-router';
import { useReturn } from '@/kit/hooks/useReturn';
import { AppShellStore } from '@/stores/AppShellStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { isToJoin, type NotificationItem } from '@/stores/notifications/NotificationItem';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { takeQuery } from './takeQuery';

interface AskedRequest {
  isIt: (item: NotificationItem) => boolean;
  /** Unknown is one that may be in a part of the list that hasn't come. */
  state: 'looked for' | 'there' | 'gone' | 'unknown';
}

/** A link names the notification, or the wish to join that it tells of. */
const finder =
  (notificationId: string | null, requestId: unknown): AskedRequest['isIt'] =>
  ({ id, type, data }) =>
    notificationId
      ? String(id) === notificationId
      : isToJoin(type) && String(data.sharingRequestId) === String(requestId);

/** Each link asks once: a reload, a way back or the next log-in doesn't ask again. */
function forgetLink() {
  const { sharingRequestId, ...params } = NavigationStore.params;
  NavigationStore.set('params', params);
  AppShellStore.set('params.sharingRequestId', null);
  takeQuery('notificationId');
}

async function lookFor(isIt: AskedRequest['isIt']): Promise<AskedRequest['state']> {
  const { requests, getAllRequests } = NotificationStore;
  const isWhole = !(await requests.refresh()) && (await getAllRequests());
  if (requests.data.some(isIt)) return 'there';
  return isWhole ? 'gone' : 'unknown';
}

/**
 * The request that a link is about, such as that of a mail. Anybody can write such a link, also into a page of their own, so
 * it answers nothing, whatever it says: it only leads there. For observers.
 */
export function useAskedRequest(): (AskedRequest & { lookAgain: () => void }) | undefined {
  const notificationId = useSearchParams()[0].get('notificationId');
  const { sharingRequestId } = NavigationStore.params;
  const isNew = Boolean(notificationId || sharingRequestId);
  const [asked, setAsked] = useState<AskedRequest>();

  const look = useCallback((isIt: AskedRequest['isIt']) => {
    setAsked({ isIt, state: 'looked for' });
    void lookFor(isIt).then((state) =>
      setAsked((latest) => (latest?.isIt === isIt ? { isIt, state } : latest)),
    );
  }, []);

  useEffect(() => {
    if (!isNew) return;
    look(finder(notificationId, sharingRequestId));
    forgetLink();
  }, [isNew, notificationId, sharingRequestId, look]);

  useReturn(() => asked && NotificationStore.requests.renew());

  if (isNew) return { isIt: () => false, state: 'looked for', lookAgain: () => undefined };
  return asked && { ...asked, lookAgain: () => look(asked.isIt) };
}
