// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the app fills the values in
import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import type { Notification } from '../seeds/notifications.ts';
import { pictureOf } from '../shapes/pictures.ts';

/** What people are told, by the class name of the message. */
const texts = {
  'Admin\\NewSharingRequest': '${name} would like to join ${title}',
  'Joiner\\NewSharingInvite': '${name} has invited you to ${title}',
  'Joiner\\SharingRequestAccepted': 'You can join ${title}: pay your share to get in',
  'Joiner\\SharingRequestDeclined': '${name} has declined your request for ${title}',
  'Joiner\\PaymentReminder': 'Your share of ${title} has expired: pay it to stay',
  'Joiner\\Removed': '${name} has removed you from ${title}',
  'Joiner\\GroupSuspended': '${title} is closing',
  'Joiner\\GroupReactivated': '${title} goes on',
  'Admin\\PaymentReceived': '${name} has paid the share of ${title}',
  'Admin\\JoinerEmailSaved': '${name} waits for an invitation by e-mail to ${title}',
  'Admin\\JoinerLeft': '${name} is leaving ${title}',
};

export type MessageType = keyof typeof texts;

/** What every message about a group says: whose doing it is, and where it leads. */
export const about = (group: Group, sender: Account) => ({
  name: sender.name,
  title: group.title,
  image: pictureOf(sender),
  userId: sender.id,
  sharingPostId: group.id,
});

/** A message to somebody, as the app receives it. */
export const newMessage = (
  id: number,
  accountId: number,
  type: MessageType,
  data: Notification['data'],
  createdAt = new Date().toISOString(),
): Notification => ({
  id,
  accountId,
  read: false,
  type: `App\\Notifications\\${type}`,
  createdAt,
  data: { text: texts[type], ...data },
});
