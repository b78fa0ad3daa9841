import { lastCharge } from '../money/ledger.ts';
import { money } from '../money/money.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import { findAccount, planOf, serviceOf } from '../world/find.ts';
import { freeSlots, membershipOf, membersOf, statusOf, statusOfGroup } from '../world/standing.ts';
import { coverOf } from './coverOf.ts';
import { faceShape, personShape } from './people.ts';

/** A group in feeds and lists, with the viewer's status in the group. */
export function groupCard(group: Group, viewer: Account) {
  const status = statusOf(viewer, group);
  // Owners see what a slot earns, others what it costs.
  const price = status === 'owner' ? group.price : group.price + group.fee;
  return {
    details: {
      id: group.id,
      title: group.title,
      image: coverOf(group),
      status: statusOfGroup(group),
      price: money(price, group.currency),
      fee: money(group.fee, group.currency),
      frequency: group.frequency,
      freeSlots: freeSlots(group),
      totalSlots: group.totalSlots,
      serviceId: planOf(group).id,
      serviceTag: serviceOf(group).tag,
      isPublic: group.isPublic,
      createdAt: group.createdAt,
    },
    admin: personShape(findAccount(group.ownerId)),
    me: { status },
  };
}

/** A group that the user owns, has joined or has asked to join. */
export function userGroupCard(group: Group, viewer: Account) {
  const { details, admin, me } = groupCard(group, viewer);
  const isLeaving = me.status === 'suspended' || group.closedAt !== null;
  const expiresAt = membershipOf(viewer, group)?.expiresAt ?? null;
  return {
    details: { ...details, closedAt: group.closedAt },
    admin,
    me: {
      ...me,
      lastPayment: lastCharge(viewer.id, group.id)?.at ?? null,
      nextRenewal: isLeaving ? null : expiresAt,
      youWillLeave: isLeaving ? expiresAt : null,
    },
  };
}

/** A group on its owner's profile. */
export function profileCard(group: Group, viewer: Account) {
  const { details, ...card } = groupCard(group, viewer);
  return {
    ...card,
    // As on the group's page: how often the owner pays for the subscription.
    details: { ...details, subscription: group.subscription ?? planOf(group).duration },
    joiners: membersOf(group).map(({ accountId }) => {
      const { userId: _, ...face } = faceShape(findAccount(accountId));
      return face;
    }),
  };
}
