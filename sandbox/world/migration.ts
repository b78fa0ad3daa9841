import type { Account } from '../seeds/accounts.ts';
import { state } from '../state.ts';
import { end } from './closing.ts';
import { feeFor } from './fee.ts';
import { serviceOf } from './find.ts';
import { newId } from './newId.ts';
import { groupsOwnedBy, membersOf, statusOfGroup } from './standing.ts';

/** So long the back end is busy with it, in milliseconds. */
const DURATION = 1000;

export const isMigrating = (groupId: number): boolean =>
  Date.now() - (state.migrations[groupId] ?? 0) < DURATION;

/** Creates a group of the new plan, with the chosen members and their paid periods, in place of the old one. */
export function migrate(owner: Account, groupId: unknown, planId: unknown, memberIds: number[]): string {
  const group = state.groups.find((one) => one.id === Number(groupId) && one.ownerId === owner.id);
  const plan = state.plans.find((one) => one.id === Number(planId));
  if (!group) return 'POST_NOT_FOUND';
  if (isMigrating(group.id)) return 'ALREADY_PROCESSING';
  if (state.migrations[group.id]) return 'ALREADY_PROCESSED';
  if (statusOfGroup(group) !== 'active') return 'SHARING_POST_NOT_ACTIVE';
  if (state.groupsToMigrate[owner.id] !== group.id || plan?.serviceTag !== serviceOf(group).tag) {
    return 'SERVICE_NOT_ALLOWED';
  }
  const hasOther = groupsOwnedBy(owner).some(
    (one) => one !== group && one.planId === plan.id && statusOfGroup(one) === 'active',
  );
  if (hasOther) return 'ALREADY_ADMIN_OF_SERVICE';
  if (memberIds.length > plan.totalSlots) return 'TOO_MANY_JOINERS_SELECTED';

  const price = plan.price ?? group.price;
  const moved = {
    ...group,
    id: newId(),
    planId: plan.id,
    title: plan.name,
    price,
    fee: feeFor(price),
    totalSlots: plan.totalSlots,
  };
  state.groups.push(moved);
  for (const member of membersOf(group).filter(({ accountId }) => memberIds.includes(accountId))) {
    state.memberships.push({ ...member, id: newId(), groupId: moved.id });
  }
  end(group);
  state.migrations[group.id] = Date.now();
  delete state.groupsToMigrate[owner.id];
  return 'PROCESSING';
}
