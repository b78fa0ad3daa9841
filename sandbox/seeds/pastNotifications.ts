/*
 * Assembles the notifications that exist at the start, other than those for open requests. Charges
 * from the last 14 days become payment notices to the group's owner, while contact requests and a
 * hand-written list pass through one shared mapping. Groups and people are given by id and looked
 * up in the records passed in, so those must contain each id used here.
 */
import { groupNotificationData, newNotification } from '../world/notificationData.ts';
import type { NotificationType } from '../world/notificationTexts.ts';
import type { Account } from './accounts.ts';
import { contactSeeds } from './contacts.ts';
import type { GroupRecords } from './groups.ts';
import type { Transaction } from './money.ts';
import type { Notification } from './notifications.ts';
import { BRUNO, MARCO, OLIVIA } from './personIds.ts';
import { moneyStoryIds, storyIds } from './storyIds.ts';
import { daysAgo } from './time.ts';

/**
 * The age in days comes first, then the receiver; senderId is the person whom the notification is
 * about. Use 0 as groupId when it concerns no group.
 */
type PastNotification = [
  days: number,
  accountId: number,
  type: NotificationType,
  groupId: number,
  senderId: number,
  data?: Notification['data'],
];

const notificationList: PastNotification[] = [
  [0.2, OLIVIA, 'NewUserRelationUpdate', 0, 210_010, { relation: 'friend' }],
  [0.9, OLIVIA, 'Admin\\FakeSharingRequest', storyIds.unverified, OLIVIA],
  [0.6, OLIVIA, 'Admin\\JoinerEmailSaved', storyIds.requestsWaiting, 210_008],
  [0.1, MARCO, 'Joiner\\SharingRequestAccepted', storyIds.toPay, 210_012],
  [0.5, MARCO, 'Joiner\\PaymentReminder', storyIds.toRenew, 210_015],
  [9, MARCO, 'Joiner\\Removed', storyIds.kicked, 210_010],
  [
    0.1,
    210_011,
    'Admin\\RefundUltimatum',
    moneyStoryIds.alertSent,
    BRUNO,
    { message: 'Non riesco a entrare da ieri.' },
  ],
  [
    2,
    210_015,
    'Admin\\RefundUltimatum',
    moneyStoryIds.mayAskRefund,
    BRUNO,
    { message: 'La password non va più.' },
  ],
  [2, BRUNO, 'Joiner\\RefundDeclined', moneyStoryIds.refundDeclined, 210_009],
  [30, BRUNO, 'Joiner\\RefundGranted', moneyStoryIds.refunded, 210_010],
];

/**
 * Only pending contacts count. Each is placed 0.03 days, or about 43 minutes, further back than
 * the one before, so that no two share a time.
 */
const contactRequests = (): PastNotification[] =>
  contactSeeds()
    .contacts.filter(({ status }) => status === 'PENDING')
    .map(({ accountId, friendId }, index) => [
      (index + 1) * 0.03,
      friendId,
      'NewContactRequest',
      0,
      accountId,
    ]);

/**
 * Fixed at module load, not at each call.
 */
const RECENT = daysAgo(14);

/** Initial notifications, except those of pending join requests and invitations. */
export function pastNotifications(
  accounts: Account[],
  groups: GroupRecords['groups'],
  ledger: Transaction[],
): Notification[] {
  const find = <Item extends { id: number }>(items: Item[], id: number) =>
    items.find((one) => one.id === id) as Item;

  const payments = ledger.flatMap((transaction) => {
    // Older charges remain in the ledger without a notification. Text comparison suffices for ISO
    // times of equal format.
    if (transaction.kind !== 'charge' || transaction.at < RECENT) return [];
    const data = groupNotificationData(
      find(groups, transaction.groupId),
      find(accounts, transaction.accountId),
    );
    // The notification reuses the charge's id, whereas the others count from 790_001.
    return [
      newNotification(transaction.id, transaction.ownerId, 'Admin\\PaymentReceived', data, transaction.at),
    ];
  });
  const others = [...contactRequests(), ...notificationList].map(
    ([days, accountId, type, groupId, senderId, extraData], index) => {
      // With groupId 0 the joined group only serves to obtain the sender's fields. Its title and
      // sharingPostId are split off so that they can be dropped.
      const { title, sharingPostId, ...sender } = groupNotificationData(
        find(groups, groupId || storyIds.joined),
        find(accounts, senderId),
      );
      // For 0 the && yields 0, which spreads to nothing; otherwise the group's two fields return.
      // extraData can override both.
      const data = { ...sender, ...(groupId && { title, sharingPostId }), ...extraData };
      return newNotification(790_001 + index, accountId, type, data, daysAgo(days));
    },
  );
  return [...payments, ...others];
}
