import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import { state } from '../state.ts';
import { planOf } from './find.ts';
import { newId } from './newId.ts';
import { postCreated } from './standing.ts';

/** The offer is for who has no group yet. */
export const canStartFreeForEver = (account: Account): boolean => postCreated(account) === 0;

/** Mivelo pays the owner's share of a group that offers all its slots. Another one is opened without it. */
export function startFreeForEver(owner: Account, group: Group): void {
  if (!canStartFreeForEver(owner) || group.totalSlots < planOf(group).totalSlots) return;
  state.freeForEver.push({
    id: newId(),
    groupId: group.id,
    fullDays: 0,
    redeemed: 0,
    isBanned: false,
    isHidden: false,
  });
}
