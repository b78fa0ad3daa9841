import { expect, it } from 'vitest';
import { cardLabel } from '@/groups/card/cardLabel';
import { groupFacts } from '@/mf-network/mine/groupFacts';
import type { OwnTab } from '@/mf-network/mine/OwnGroup';
import type { FeedPost } from '@/services/groups/Group';
import type { GroupStatus } from '@/services/groups/groupStatus';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';

const groupOf = (status: GroupStatus, freeSlots: number): Omit<FeedPost, 'me'> => ({
  admin: { id: 1, name: 'Anna', surname: 'Bianchi' },
  details: {
    id: 7,
    title: 'Music',
    serviceTag: 'custom',
    status,
    frequency: 'monthly',
    totalSlots: 4,
    freeSlots,
    price: { value: 3, currency: 'EUR' },
    fee: { value: 0, currency: 'EUR' },
  },
});

/**
 * How wide screens and phones put the same. Their folders may not know each other, so only here somebody compares them. Where
 * a wide card says nothing, its tab does.
 */
const words = {
  accepted: ['PostCard.Label.accepted', 'PostCard.Label.accepted'],
  beingPaid: [undefined, 'PostCard.Label.accepted'],
  full: ['PostCard.Label.full', 'PostCard.Label.full'],
  toRenew: ['PostCard.Label.pendingPayment', 'PostCard.Label.pendingPayment'],
  closing: ['PostCard.Label.suspended', 'GroupCard.status_closing'],
  // A wide card has one label, and the share that is due comes first.
  closingAndDue: ['PostCard.Label.pendingPayment', 'GroupCard.status_closing'],
  closed: [undefined, 'GroupCard.status_closed'],
  closedAndFull: ['PostCard.Label.full', 'GroupCard.status_closed'],
  asked: [undefined, 'GroupCard.status_pending'],
  member: [undefined, 'GroupCard.status_participating'],
  leaving: [undefined, 'GroupCard.status_leaving'],
  owner: [undefined, 'GroupCard.status_active'],
  inReview: [undefined, 'GroupCard.status_verify'],
} as const;

it.each<[OwnTab, MembershipStatus, GroupStatus, freeSlots: number, keyof typeof words]>([
  ['pending', 'pending', 'active', 1, 'asked'],
  ['pending', 'inside', 'active', 1, 'accepted'],
  // The bank is still to be asked.
  ['pending', 'confirm', 'active', 1, 'beingPaid'],
  ['pending', 'request_submitted', 'active', 1, 'beingPaid'],
  // Somebody else was faster.
  ['pending', 'inside', 'active', 0, 'full'],
  ['pending', 'pending', 'active', 0, 'full'],
  ['pending', 'inside', 'suspended', 1, 'closing'],
  ['pending', 'pending', 'ended', 0, 'closedAndFull'],
  ['joined', 'joiner', 'active', 1, 'member'],
  ['joined', 'joiner', 'pending_verification', 1, 'member'],
  ['joined', 'joiner', 'suspended', 0, 'closing'],
  ['joined', 'pending_payment', 'active', 0, 'toRenew'],
  ['joined', 'pending_payment', 'suspended', 0, 'closingAndDue'],
  ['joined', 'suspended', 'active', 1, 'leaving'],
  ['created', 'owner', 'active', 1, 'owner'],
  ['created', 'owner', 'pending_verification', 1, 'inReview'],
  ['created', 'owner', 'suspended', 1, 'closing'],
  ['created', 'owner', 'ended', 1, 'closed'],
  ['created', 'owner', 'archived' as GroupStatus, 1, 'closed'],
])(
  '%s: "%s" in a group that is "%s" with %i free slots is %s at both widths',
  (tab, status, state, free, standing) => {
    const group = { ...groupOf(state, free), me: { status } };
    const onPhones = groupFacts[tab](group).find(({ name }) => name === 'GroupCard.status');
    expect([cardLabel(group)?.text, onPhones?.text]).toEqual(words[standing]);
  },
);
