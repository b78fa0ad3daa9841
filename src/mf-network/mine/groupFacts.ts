import type { ColorName } from '@/kit/theme';
import { isInReview, type UserGroupStatus, userGroupStatus } from '@/services/groups/userGroupStatus';
import type { OwnGroup, OwnTab } from './OwnGroup';
import type { MineKey } from './useMineTexts';

/** Line of a group card: a label with a text or a date. */
export interface Fact {
  name: MineKey;
  text?: MineKey;
  /** Undefined if the date is unknown. */
  date?: string | undefined;
  tone?: ColorName;
}

const statusFact = (text: MineKey, tone: ColorName = 'violet'): Fact => ({
  name: 'GroupCard.status',
  text,
  tone,
});

const statuses: Record<UserGroupStatus, Fact> = {
  closing: statusFact('GroupCard.status_closing', 'yellow'),
  closed: statusFact('GroupCard.status_closed', 'red'),
  toRenew: statusFact('PostCard.Label.pendingPayment', 'yellow'),
  owner: statusFact('GroupCard.status_active'),
  inReview: statusFact('GroupCard.status_verify', 'yellow'),
  member: statusFact('GroupCard.status_participating'),
  leaving: statusFact('GroupCard.status_leaving', 'yellow'),
  full: statusFact('GroupCard.status_pending'),
  accepted: statusFact('PostCard.Label.accepted'),
  asked: statusFact('GroupCard.status_pending'),
  outside: statusFact('GroupCard.status_pending'),
};

const renewalFact = ({ me }: OwnGroup): Fact => ({
  name: 'GroupCard.renewal',
  text: me.status === 'pending_payment' ? 'GroupCard.manual' : 'GroupCard.automatic',
});

const visibilityFact = ({ details }: OwnGroup): Fact => ({
  name: 'GroupCard.visibility',
  text: details.isPublic ? 'GroupCard.public' : 'GroupCard.private',
});

function factsOfJoined(group: OwnGroup): Fact[] {
  const { nextRenewal, youWillLeave } = group.me;
  const groupStatus = userGroupStatus(group);
  if (groupStatus === 'member' || groupStatus === 'toRenew')
    return [renewalFact(group), statuses[groupStatus], { name: 'GroupCard.nextRenewal', date: nextRenewal }];
  const isClosing = groupStatus === 'closing' || groupStatus === 'closed';
  return [statuses[isClosing ? groupStatus : 'leaving'], { name: 'GroupCard.leaving', date: youWillLeave }];
}

/** The user owns these groups, whatever `me` says. */
function factsOfCreated(group: OwnGroup): Fact[] {
  const { closedAt } = group.details;
  const groupStatus = userGroupStatus({ ...group, me: { status: 'owner' } });
  if (groupStatus === 'closing') return [statuses.closing, { name: 'GroupCard.willClose', date: closedAt }];
  if (groupStatus === 'closed') return [statuses.closed, { name: 'GroupCard.closed', date: closedAt }];
  return [statuses[groupStatus], visibilityFact(group)];
}

/**
 * Lines for a pending request. Ignores the free slots, since a full group doesn't change the request's
 * status.
 */
function factsOfPending(group: OwnGroup): Fact[] {
  const groupStatus = userGroupStatus({ ...group, details: { ...group.details, freeSlots: undefined } });
  return [renewalFact(group), statuses[groupStatus], { name: 'GroupCard.nextRenewal' }];
}

/** Whether the line is about renewals, which one-off payments don't have. */
export const isOfRenewal = ({ name }: Fact): boolean =>
  name === 'GroupCard.renewal' || name === 'GroupCard.nextRenewal';

export const groupFacts: Record<OwnTab, (group: OwnGroup) => Fact[]> = {
  pending: factsOfPending,
  joined: factsOfJoined,
  created: factsOfCreated,
};

const PAYING_STATUSES: Record<OwnTab, readonly string[] | undefined> = {
  pending: undefined,
  joined: ['joiner', 'inside', 'pending'],
  created: ['owner', 'pending'],
};

/** Statuses of groups with regular payments. */
const RUNNING_STATUSES: readonly (string | undefined)[] = ['active', 'pending_verification'];

/** Whether the card shows an amount. Requests always do. Closing groups and custom groups in review don't. */
export function hasAmount(tab: OwnTab, { details, me }: OwnGroup): boolean {
  const payingStatuses = PAYING_STATUSES[tab];
  if (!payingStatuses) return true;
  const isRunning = RUNNING_STATUSES.includes(details.status) && !isInReview(details);
  return isRunning && payingStatuses.includes(me.status ?? '');
}
