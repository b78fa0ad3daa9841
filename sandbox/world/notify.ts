// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the app fills the values in
import { state } from '../state.ts';
import { newId } from './newId.ts';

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
  'Admin\\JoinerLeft': '${name} is leaving ${title}',
};

/** Everything that a person is told goes through here. */
export function notify(
  accountId: number,
  type: keyof typeof texts,
  data: Record<string, string | number>,
): void {
  state.notifications.unshift({
    id: newId(),
    accountId,
    read: false,
    type: `App\\Notifications\\${type}`,
    createdAt: new Date().toISOString(),
    data: { text: texts[type], ...data },
  });
}

/** A request that was answered or taken back waits for nobody any more. */
export function withdrawRequest(sharingRequestId: number): void {
  state.notifications = state.notifications.filter((one) => one.data.sharingRequestId !== sharingRequestId);
}
