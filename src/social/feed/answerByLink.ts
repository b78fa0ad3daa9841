import { AppShellStore } from '@/stores/AppShellStore';
import type { RequestAction } from '@/stores/answerRequest';
import { handleRequestAction } from '@/stores/handleRequestAction';
import { NavigationStore } from '@/stores/NavigationStore';
import { NotificationType } from '@/stores/NotificationItem';
import { NotificationStore } from '@/stores/NotificationStore';
import { takeQuery } from './takeQuery';

/** Gives the answer that a link carries, such as that of a mail. Each link answers once. */
export async function answerByLink(): Promise<void> {
  const query = takeQuery('notificationId', 'type', 'action');
  if (query) {
    const { notificationId = '', type = '', action, ...ids } = query;
    await handleRequestAction({ ...ids, id: notificationId, type, action: action as RequestAction });
    return;
  }
  const { sharingRequestId, ...params } = NavigationStore.params;
  if (typeof sharingRequestId !== 'string' || !sharingRequestId) return;
  NavigationStore.set('params', params);
  AppShellStore.set('params.sharingRequestId', null);
  await NotificationStore.setRequest(null, NotificationType.JOIN_REQUEST, 'accept', sharingRequestId);
}
