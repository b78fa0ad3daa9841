import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Group, Membership } from '../seeds/groups.ts';
import { state } from '../state.ts';

/**
 * A person's status in a group:
 * - "pending" has sent a join request.
 * - "inside" was accepted and has to pay.
 * - "confirm" has to approve the payment with the bank.
 * - "joiner" has paid.
 * - "pending_payment" has to pay the next period.
 * - "suspended" keeps access until the paid period ends, then becomes "ended", or "kicked" if removed by the
 * owner.
 */
type MemberStatus =
  | 'owner'
  | 'visitor'
  | 'pending'
  | 'inside'
  | 'confirm'
  | 'joiner'
  | 'pending_payment'
  | 'suspended'
  | 'ended'
  | 'kicked';

type Person = Pick<Account, 'id'>;

const isPast = (time: string | null): boolean => time === null || Date.parse(time) <= Date.now();

/** Closing groups are "suspended" until the last paid period ends. */
export function statusOfGroup({ closedAt, isVerified }: Group) {
  if (closedAt) return isPast(closedAt) ? 'ended' : 'suspended';
  return isVerified ? 'active' : 'pending_verification';
}

export const isActive = (group: Group): boolean => statusOfGroup(group) === 'active';

/**
 * People can join only groups of their own market, because prices, cards and wallets belong to one market.
 */
export const isSameMarket = ({ marketCountry }: Account, group: Group): boolean =>
  marketCountry === group.marketCountry;

export const membershipOf = (person: Person, group: Group): Membership | undefined =>
  state.memberships.find(({ accountId, groupId }) => accountId === person.id && groupId === group.id);

const paymentStatusOf = ({ accountId, groupId }: Membership) =>
  state.payRequests.findLast((one) => one.accountId === accountId && one.groupId === groupId)?.status;

export const isBeingPaid = (membership: Membership): boolean =>
  ['SUBMITTED', 'REQUIRES_ACTION'].includes(paymentStatusOf(membership) ?? '');

export function membershipStatus(group: Group, membership: Membership): MemberStatus {
  const { status, expiresAt } = membership;
  if (status === 'ended' || status === 'kicked') return isPast(expiresAt) ? status : 'suspended';
  if (status === 'inside') return paymentStatusOf(membership) === 'REQUIRES_ACTION' ? 'confirm' : 'inside';
  // Lessons are paid once.
  if (status === 'joiner' && !group.lessons && isPast(expiresAt))
    return group.closedAt ? 'ended' : 'pending_payment';
  return status;
}

export function statusOf(person: Person, group: Group): MemberStatus {
  if (group.ownerId === person.id) return 'owner';
  const membership = membershipOf(person, group);
  return membership ? membershipStatus(group, membership) : 'visitor';
}

/** True for people who may send a join request: visitors, and members who have left. */
export const isOutside = (person: Person, group: Group): boolean =>
  ['visitor', 'ended'].includes(statusOf(person, group));

const MEMBER_STATUSES: MemberStatus[] = ['joiner', 'pending_payment', 'suspended'];
/** A payment that waits for the bank's approval takes a slot, so that the first to pay gets the last slot. */
const SLOT_STATUSES: MemberStatus[] = [...MEMBER_STATUSES, 'confirm'];

export const isMember = (person: Person, group: Group): boolean =>
  MEMBER_STATUSES.includes(statusOf(person, group));

const membershipsWithStatus = (group: Group, statuses: MemberStatus[]): Membership[] =>
  state.memberships.filter(
    (one) => one.groupId === group.id && statuses.includes(membershipStatus(group, one)),
  );

export const membersOf = (group: Group): Membership[] => membershipsWithStatus(group, MEMBER_STATUSES);

export const freeSlots = (group: Group): number =>
  Math.max(0, group.totalSlots - membershipsWithStatus(group, SLOT_STATUSES).length);

/** Slots that the owner can't remove: taken ones, and those of accepted people who still have to pay. */
export const promisedSlots = (group: Group): number =>
  Math.min(group.totalSlots, membershipsWithStatus(group, [...SLOT_STATUSES, 'inside']).length);

export const isFormerMember = (person: Person, group: Group): boolean =>
  Boolean(membershipOf(person, group)?.joinedAt) && !isMember(person, group);

export function assertOwner(person: Person, group: Group): void {
  if (group.ownerId !== person.id) refuse(403, 'USER_NOT_AUTHORIZED');
}

export const groupsOwnedBy = (person: Person): Group[] =>
  state.groups.filter((group) => group.ownerId === person.id);

export const groupsJoinedBy = (person: Person): Group[] =>
  state.groups.filter((group) => isMember(person, group));

/** Numbers of groups on user profiles, with the names of the API. */
export const postCreated = (person: Person): number =>
  groupsOwnedBy(person).filter((group) => statusOfGroup(group) !== 'ended').length;

export const postJoined = (person: Person): number => groupsJoinedBy(person).length;
