import { recordTransaction } from '../money/ledger.ts';
import { centsOf, money } from '../money/money.ts';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import type { Reward } from '../seeds/money.ts';
import type { FreeMonths } from '../seeds/promotions.ts';
import { state } from '../state.ts';
import { findGroup, planOf } from './find.ts';
import { newId } from './newId.ts';
import { freeSlots, postCreated } from './standing.ts';

export const FREE_MONTHS_TAG = 'free_4_ever';
/** Days with a full group that earn its owner a free month. */
export const FULL_DAYS = 30;
export const FREE_MONTHS = 3;

/** The promotion is only for users who own no group. */
export const canStartFreeMonths = (account: Account): boolean => postCreated(account) === 0;

/** Starts the promotion if the group offers all slots of its plan. */
export function startFreeMonths(owner: Account, group: Group): void {
  if (!canStartFreeMonths(owner) || group.totalSlots < planOf(group).totalSlots) return;
  state.freeMonths.push({
    id: newId(),
    groupId: group.id,
    fullDays: 0,
    redeemed: 0,
    isBanned: false,
    isHidden: false,
    createdAt: new Date().toISOString(),
  });
}

export function stageOf({ groupId, fullDays, redeemed, isBanned }: FreeMonths): string {
  if (isBanned) return 'banned';
  if (redeemed >= FREE_MONTHS) return 'expired';
  if (fullDays >= FULL_DAYS) return 'redeem';
  if (freeSlots(findGroup(groupId)) === 0) return fullDays ? 'progress' : 'group_complete';
  if (fullDays) return 'paused';
  const hasRequests = state.memberships.some((one) => one.groupId === groupId && one.status === 'pending');
  return hasRequests ? 'pending_requests' : 'group_not_complete';
}

/** Simulates the passing of days, which count only for full groups. Returns the number of these groups. */
export function addFullDays(days: number): number {
  const counting = state.freeMonths.filter((one) => /^(group_complete|progress)$/.test(stageOf(one)));
  for (const promotion of counting) promotion.fullDays = Math.min(FULL_DAYS, promotion.fullDays + days);
  return counting.length;
}

/** Amount of a free month: the owner's share, which costs as much as a member's. */
export function freeMonthAmount({ groupId }: FreeMonths) {
  const { price, fee, currency } = findGroup(groupId);
  return money(price + fee, currency);
}

/** Pays the month into the owner's wallet and starts the next one. */
export function redeemMonth(owner: Account, promotion: FreeMonths): void {
  if (stageOf(promotion) !== 'redeem') refuse(409, 'PROMOTION_NOT_REDEEMABLE');
  const { id, groupId, redeemed } = promotion;
  const amount = freeMonthAmount(promotion);
  recordTransaction<Reward>({
    kind: 'reward',
    accountId: owner.id,
    groupId,
    amount: centsOf(amount),
    currency: amount.currency,
    promoTag: FREE_MONTHS_TAG,
    idempotencyId: `free-${id}-${redeemed}`,
    last4: null,
  });
  promotion.redeemed += 1;
  promotion.fullDays = 0;
}
