import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import type { Notification } from '../seeds/notifications.ts';
import { pictureOf } from '../shapes/pictures.ts';
import type { NotificationType } from './notificationTexts.ts';

export const groupNotificationData = (group: Group, sender: Account) => ({
  name: sender.name,
  title: group.title,
  image: pictureOf(sender),
  userId: sender.id,
  sharingPostId: group.id,
});

/** Creates a notification without a text. `inLanguage` adds the text in the reader's language. */
export const newNotification = (
  id: number,
  accountId: number,
  type: NotificationType,
  data: Notification['data'],
  createdAt = new Date().toISOString(),
): Notification => ({
  id,
  accountId,
  read: false,
  type: `App\\Notifications\\${type}`,
  createdAt,
  data,
});
