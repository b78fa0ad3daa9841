import type { Notification } from '../seeds/notifications.ts';
import { state } from '../state.ts';
import { languageOf } from '../world/languageOf.ts';
import { inLanguage } from '../world/messageTexts.ts';
import { push } from './devices.ts';

/** The text in plain words: there is no room for the relation, and nobody fills in values later. */
function wordsOf(notification: Notification): string {
  const reader = state.accounts.find(({ id }) => id === notification.accountId);
  const { text, ...values } = inLanguage(notification, reader ? languageOf(reader) : 'en');
  return String(text)
    .replace(/\.[^.]*\$\{relation\}$/, '')
    .replace(/\$\{(\w+)\}/g, (_, name) => String(values[name] ?? ''));
}

/** Sends what somebody is told as a push message, with all that it takes to answer it. */
export function pushNotification(notification: Notification): void {
  const { id, accountId, type, data } = notification;
  const { userId, sharingPostId, sharingRequestId, sharingInviteId } = data;
  push(accountId, {
    text: wordsOf(notification),
    notificationType: type,
    notificationId: id,
    userId,
    sharingPostId,
    sharingRequestId,
    sharingInviteId,
  });
}
