/*
 * Builds the initial messages from three sources: recent charges in the ledger, pending contact
 * requests and a fixed list. The last two share one tuple format, so a single mapping resolves
 * their group and sender and numbers them. The result is not sorted by time.
 */
import { about, newMessage } from '../world/messages.ts';
import type { MessageType } from '../world/messageTexts.ts';
import type { Account } from './accounts.ts';
import { contactSeeds } from './contacts.ts';
import type { GroupRecords } from './groups.ts';
import type { Movement } from './money.ts';
import type { Notification } from './notifications.ts';
import { BRUNO, MARCO, OLIVIA } from './personIds.ts';
import { moneyStoryIds, storyIds } from './storyIds.ts';
import { daysAgo } from './time.ts';

/**
 * `days` is the age of the message and may be a fraction. A groupId of 0 means that no group is
 * involved.
 */
type PastMessage = [
  days: number,
  accountId: number,
  type: MessageType,
  groupId: number,
  senderId: number,
  data?: Notification['data'],
];

const pastMessageList: PastMessage[] = [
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
 * The receiver is friendId and the sender accountId. Steps of 0.03 days put the first request
 * about 43 minutes back and the second about 86.
 */
const contactRequests = (): PastMessage[] =>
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
 * Computed once, when the module loads.
 */
const RECENT = daysAgo(14);

/** Initial notifications, except those of pending join requests and invitations. */
export function pastMessages(
  accounts: Account[],
  groups: GroupRecords['groups'],
  ledger: Movement[],
): Notification[] {
  const find = <Item extends { id: number }>(items: Item[], id: number) =>
    items.find((one) => one.id === id) as Item;

  const payments = ledger.flatMap((one) => {
    // This compares strings, which works as long as both times have the same ISO format.
    if (one.kind !== 'charge' || one.at < RECENT) return [];
    const data = about(find(groups, one.groupId), find(accounts, one.accountId));
    return [newMessage(one.id, one.ownerId, 'Admin\\PaymentReceived', data, one.at)];
  });
  const others = [...contactRequests(), ...pastMessageList].map(
    ([days, accountId, type, groupId, senderId, more], index) => {
      // `about` needs a group, so 0 borrows the joined group, whose title and sharingPostId are
      // taken out here.
      const { title, sharingPostId, ...sender } = about(
        find(groups, groupId || storyIds.joined),
        find(accounts, senderId),
      );
      // Spreading 0 adds nothing, so the borrowed group's fields stay out. Explicit data comes
      // last and wins.
      const data = { ...sender, ...(groupId && { title, sharingPostId }), ...more };
      // Contact requests are numbered first, so another pending contact shifts the ids of the
      // fixed list.
      return newMessage(790_001 + index, accountId, type, data, daysAgo(days));
    },
  );
  return [...payments, ...others];
}
