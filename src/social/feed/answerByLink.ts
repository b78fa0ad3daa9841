import { readId } from '@/lib/readId';
import { AppShellStore } from '@/stores/AppShellStore';
import { NavigationStore } from '@/stores/NavigationStore';
import type { RequestAction } from '@/stores/notifications/answerRequest';
import { handleRequestAction } from '@/stores/notifications/handleRequestAction';
import { NotificationType } from '@/stores/notifications/NotificationItem';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { ToastStore } from '@/stores/ToastStore';
import { takeQuery } from './takeQuery';

/** Gives the answer that a link carries, such as that of a mail. Each link answers once. */
export async function answerByLink(): Promise<void> {
  const query = takeQuery('notificationId', 'type', 'action');
  if (query) {
    const { notificationId, type = '', action, ...others } = query;
    const ids = Object.fromEntries(Object.entries(others).map(([name, text]) => [name, readId(text)]));
    const id = readId(notificationId);
    if (id !== undefined) await handleRequestAction({ ...ids, id, type, action: action as RequestAction });
    return;
  }
  const { sharingRequestId, ...params } = NavigationStore.params;
  const id = readId(sharingRequestId);
  if (id === undefined) return;
  NavigationStore.set('params', params);
  AppShellStore.set('params.sharingRequestId', null);
  if (await NotificationStore.setRequest(null, NotificationType.JOIN_REQUEST, 'accept', id))
    ToastStore.success('Request.accept');
}
