import { releaseTokens } from '../money/promoTokens.ts';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Group, Membership } from '../seeds/groups.ts';
import { findAccount, findGroup } from './find.ts';
import { groupNotificationData } from './notificationData.ts';
import { notify } from './notify.ts';
import { assertOpen } from './requests.ts';
import { assertOwner, isActive, isMember, membershipOf, statusOf } from './standing.ts';

export function periodEnd(frequency: Group['frequency'], start = new Date()): string {
  const end = new Date(start);
  const day = end.getDate();
  end.setMonth(end.getMonth() + (frequency === 'annual' ? 12 : 1));
  // A month after 31 January is the last day of February, not 3 March.
  if (end.getDate() !== day) end.setDate(0);
  return end.toISOString();
}

/** Refuses payments that aren't due, or that come too late for the last slot. Call it before charging. */
export function assertMayPay(account: Pick<Account, 'id'>, group: Group): Membership {
  const membership = membershipOf(account, group);
  const status = statusOf(account, group);
  if (!membership || !['inside', 'confirm', 'pending_payment'].includes(status)) {
    refuse(409, 'PAYMENT_NOT_ALLOWED');
  }
  if (status === 'inside') assertOpen(group);
  // People with any other status have a slot already.
  else if (!isActive(group)) refuse(409, 'SHARING_POST_NOT_ACTIVE');
  return membership;
}

/** Makes an accepted person a member, or extends a membership by a period. */
export function extendMembership(groupId: number, accountId: number): void {
  const group = findGroup(groupId);
  const account = findAccount(accountId);
  const membership = assertMayPay(account, group);
  if (membership.status !== 'joiner') {
    membership.status = 'joiner';
    membership.joinedAt = new Date().toISOString();
  }
  membership.expiresAt = group.lessons ? null : periodEnd(group.frequency);
  notify(group.ownerId, 'Admin\\PaymentReceived', groupNotificationData(group, account));
}

/** Removed members keep access until the end of the paid period, if there is one. */
export function kick(owner: Account, group: Group, memberId: unknown): void {
  assertOwner(owner, group);
  const member = findAccount(memberId);
  const { expiresAt } = leave(member, group, 'kicked');
  if (expiresAt && statusOf(member, group) === 'suspended')
    notify(member.id, 'Joiner\\RemovedLater', { ...groupNotificationData(group, owner), until: expiresAt });
  else notify(member.id, 'Joiner\\Removed', groupNotificationData(group, owner));
}

export function quit(member: Account, group: Group): void {
  leave(member, group, 'ended');
  notify(group.ownerId, 'Admin\\JoinerLeft', groupNotificationData(group, member));
}

function leave(member: Account, group: Group, status: 'ended' | 'kicked'): Membership {
  const membership = membershipOf(member, group);
  if (!membership || !isMember(member, group)) refuse(404, 'USER_NOT_IN_GROUP');
  if (statusOf(member, group) === 'suspended') refuse(409, 'USER_ALREADY_LEAVING');
  membership.status = status;
  releaseTokens(member, group);
  return membership;
}

export function remindOfPayment(owner: Account, group: Group, memberId: unknown): void {
  assertOwner(owner, group);
  const member = findAccount(memberId);
  if (statusOf(member, group) !== 'pending_payment') refuse(409, 'PAYMENT_NOT_EXPECTED');
  notify(member.id, 'Joiner\\PaymentReminder', groupNotificationData(group, owner));
}
