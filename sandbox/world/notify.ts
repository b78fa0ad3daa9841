import { pushNotification } from '../push/pushNotification.ts';
import type { Notification } from '../seeds/notifications.ts';
import { state } from '../state.ts';
import { newId } from './newId.ts';
import { newNotification } from './notificationData.ts';
import type { NotificationType } from './notificationTexts.ts';

export function notify(accountId: number, type: NotificationType, data: Notification['data']): void {
  const notification = newNotification(newId(), accountId, type, data);
  state.notifications.unshift(notification);
  pushNotification(notification);
}

/** Removes the notification of a request that was answered or withdrawn. */
export function removeRequestNotification(sharingRequestId: number): void {
  state.notifications = state.notifications.filter((one) => one.data.sharingRequestId !== sharingRequestId);
}
