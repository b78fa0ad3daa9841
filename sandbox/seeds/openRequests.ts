/*
 * Derives notifications from the pending memberships and the invites, so that both show the same
 * requests. A join request goes to the group's owner and names the applicant, while an invitation
 * goes to the invited account and names the owner.
 */
import { groupNotificationData, newNotification } from '../world/notificationData.ts';
import type { NotificationType } from '../world/notificationTexts.ts';
import type { Account } from './accounts.ts';
import type { GroupRecords } from './groups.ts';
import { moneySeeds } from './money.ts';
import type { Notification } from './notifications.ts';
import { moneyStoryIds } from './storyIds.ts';

/** Bruno also receives the less common types of join requests, from these accounts. */
const rareKinds: Record<number, NotificationType> = {
  210002: 'Admin\\NewSharingAndUserRequest',
  210003: 'Admin\\FastCheckout\\FastCheckoutSharingRequestWithButtons',
};

/** Notifications of all join requests and invitations that are pending at the start. */
export function openRequests(
  accounts: Account[],
  { groups, memberships, invites }: GroupRecords,
): Notification[] {
  // The cast skips the undefined case, so every id looked up must exist in the list.
  const find = <Item extends { id: number }>(items: Item[], id: number) =>
    items.find((one) => one.id === id) as Item;

  const { cards } = moneySeeds();
  const requests = memberships.filter(({ status }) => status === 'pending');
  return [
    ...requests.map(({ id, groupId, accountId, relation, askedAt }) => {
      const group = find(groups, groupId);
      const sender = groupNotificationData(group, find(accounts, accountId));
      const data = { ...sender, relation: relation.toLowerCase(), sharingRequestId: id };
      // An applicant with an entry in cards gets the fast checkout type.
      const usualType = cards[accountId]
        ? 'Admin\\FastCheckout\\FastCheckoutSharingRequest'
        : 'Admin\\NewSharingRequest';
      // Outside Bruno's group the && yields false, and inside it an unlisted account yields
      // undefined. Both fall through to the usual type.
      const type = (groupId === moneyStoryIds.ofBruno && rareKinds[accountId]) || usualType;
      return newNotification(id, group.ownerId, type, data, askedAt);
    }),
    ...invites.map(({ id, groupId, accountId, createdAt }) => {
      const group = find(groups, groupId);
      const sender = groupNotificationData(group, find(accounts, group.ownerId));
      // The invite's id fills both fields, as there is no separate request.
      const data = { ...sender, sharingRequestId: id, sharingInviteId: id };
      return newNotification(id, accountId, 'Joiner\\NewSharingInvite', data, createdAt);
    }),
  ];
}
