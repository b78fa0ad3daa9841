import { REFERRAL_REWARD } from '../promoCodes.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Reward } from '../seeds/money.ts';
import type { Referral } from '../seeds/promotions.ts';
import { state } from '../state.ts';
import { findAccount } from '../world/find.ts';
import { transactionsOf } from './ledger.ts';
import { centsOf, currencyOf, money } from './money.ts';
import { blockedUntil, isBlocked } from './refunds.ts';

/** Maximum number of rewarded friends per referrer. */
export const MAX_REWARDS = 20;

type RewardStatus = 'PENDING' | 'REDEEMABLE' | 'EARNED' | 'REFUNDED';

/** The reward is earned once the friend has paid a share and can no longer get it refunded. */
function rewardStatusOf({ accountId, earnedAt }: Referral): {
  promoStatus: RewardStatus;
  activationDate: string | null;
} {
  if (earnedAt) return { promoStatus: 'EARNED', activationDate: earnedAt };
  const shares = transactionsOf('charge').filter((one) => one.accountId === accountId);
  const paidShare = shares.find(({ refund }) => refund?.status !== 'REFUNDED');
  if (!paidShare) return { promoStatus: shares.length ? 'REFUNDED' : 'PENDING', activationDate: null };
  const activationDate = new Date(blockedUntil(paidShare)).toISOString();
  return { promoStatus: isBlocked(paidShare) ? 'REDEEMABLE' : 'EARNED', activationDate };
}

export function rewardsOf({ id }: Pick<Account, 'id'>) {
  const account = findAccount(id);
  const rewards = state.referrals
    .filter(({ referrerId }) => referrerId === id)
    .map((referral) => ({
      friend: findAccount(referral.accountId),
      amount: money(REFERRAL_REWARD, currencyOf(account)),
      ...rewardStatusOf(referral),
    }));
  return rewards.toSorted((a, b) => b.friend.createdAt.localeCompare(a.friend.createdAt));
}

/** Earned rewards as movements of money, oldest first. The ledger doesn't store them. */
export const referralRewardsOf = (account: Pick<Account, 'id'>): Reward[] =>
  rewardsOf(account)
    .filter(({ promoStatus }) => promoStatus === 'EARNED')
    .map(({ friend, amount, activationDate }) => ({
      kind: 'reward' as const,
      id: 750_000_000 + friend.id,
      accountId: account.id,
      groupId: null,
      amount: centsOf(amount),
      currency: amount.currency,
      idempotencyId: `friend-${friend.id}`,
      at: activationDate ?? friend.createdAt,
      last4: null,
      promoTag: 'viral_loop',
      friendId: friend.id,
    }))
    .toSorted((a, b) => a.at.localeCompare(b.at))
    .slice(0, MAX_REWARDS);
