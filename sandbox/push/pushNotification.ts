import type { Notification } from '../seeds/notifications.ts';
import { state } from '../state.ts';
import { languageOf } from '../world/languageOf.ts';
import { translateNotification } from '../world/notificationTexts.ts';
import { push } from './devices.ts';

/**
 * Plain text with all values filled in. A last sentence about the relation is removed, as it would be too
 * long.
 */
function plainTextOf(notification: Notification): string {
  const reader = state.accounts.find(({ id }) => id === notification.accountId);
  const { text, ...values } = translateNotification(notification, reader ? languageOf(reader) : 'en');
  return String(text)
    .replace(/\.[^.]*\$\{relation\}$/, '')
    .replace(/\$\{(\w+)\}/g, (_, name) => String(values[name] ?? ''));
}

/** Sends a notification as a push message, with the ids that the app needs to respond. */
export function pushNotification(notification: Notification): void {
  const { id, accountId, type, data } = notification;
  const { userId, sharingPostId, sharingRequestId, sharingInviteId } = data;
  push(accountId, {
    text: plainTextOf(notification),
    notificationType: type,
    notificationId: id,
    userId,
    sharingPostId,
    sharingRequestId,
    sharingInviteId,
  });
}
