import { releaseTokens } from '../money/promoTokens.ts';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import { DAY } from '../seeds/time.ts';
import { state } from '../state.ts';
import { findAccount } from './find.ts';
import { groupNotificationData } from './notificationData.ts';
import { notify } from './notify.ts';
import { assertOwner, membersOf, statusOfGroup } from './standing.ts';

const notifyMembers = (group: Group, type: 'Joiner\\GroupSuspended' | 'Joiner\\GroupReactivated') => {
  const data = groupNotificationData(group, findAccount(group.ownerId));
  for (const { accountId } of membersOf(group)) notify(accountId, type, data);
};

/** Frees the discounts that were reserved for payments in the group, so that other payments can use them. */
function releaseDiscounts(group: Group): void {
  for (const { accountId, groupId } of state.memberships)
    if (groupId === group.id) releaseTokens({ id: accountId }, group);
}

/**
 * Closes the group when the last paid period ends, but in a day at the earliest, so that the owner can reopen
 * it.
 */
export function closeGroup(owner: Account, group: Group): void {
  assertOwner(owner, group);
  if (group.closedAt) refuse(409, 'SHARING_POST_NOT_ACTIVE');
  notifyMembers(group, 'Joiner\\GroupSuspended');
  const periodEnds = membersOf(group).map(({ expiresAt }) => (expiresAt ? Date.parse(expiresAt) : 0));
  group.closedAt = new Date(Math.max(Date.now() + DAY, ...periodEnds)).toISOString();
  releaseDiscounts(group);
}

export function reopenGroup(owner: Account, group: Group): void {
  assertOwner(owner, group);
  if (statusOfGroup(group) !== 'suspended') refuse(409, 'SHARING_POST_NOT_SUSPENDED');
  group.closedAt = null;
  notifyMembers(group, 'Joiner\\GroupReactivated');
}

/** Closes the group at once, even during paid periods. */
export function endGroup(group: Group): void {
  group.closedAt = new Date().toISOString();
  releaseDiscounts(group);
}
