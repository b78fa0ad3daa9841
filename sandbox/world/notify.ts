import { pushNotification } from '../push/pushNotification.ts';
import type { Notification } from '../seeds/notifications.ts';
import { state } from '../state.ts';
import { newMessage } from './messages.ts';
import type { MessageType } from './messageTexts.ts';
import { newId } from './newId.ts';

export function notify(accountId: number, type: MessageType, data: Notification['data']): void {
  const message = newMessage(newId(), accountId, type, data);
  state.notifications.unshift(message);
  pushNotification(message);
}

/** Removes the notification of a request that was answered or withdrawn. */
export function withdrawRequest(sharingRequestId: number): void {
  state.notifications = state.notifications.filter((one) => one.data.sharingRequestId !== sharingRequestId);
}
