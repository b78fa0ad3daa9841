import { expect, it } from 'vitest';
import type { GroupStatus } from '@/services/groups/groupStatus';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';
import { cardLabel } from './cardLabel';

it.each<[MembershipStatus, GroupStatus, freeSlots: number, label: string | undefined]>([
  ['pending_payment', 'suspended', 0, 'pendingPayment'],
  ['confirm', 'active', 0, 'pendingPayment'],
  ['joiner', 'suspended', 0, 'suspended'],
  ['inside', 'active', 0, 'full'],
  ['inside', 'active', 1, 'accepted'],
  ['visitor', 'active', 1, 'custom'],
  ['pending', 'active', 1, undefined],
  ['owner', 'pending_verification', 1, undefined],
])(
  'shows the membership “%s” of a custom group with status “%s” and %i free slots the label: %s',
  (status, state, freeSlots, label) => {
    const details = { id: 7, serviceId: 1, status: state, freeSlots };
    expect(cardLabel({ details, me: { status } })?.text).toBe(label && `PostCard.Label.${label}`);
  },
);
