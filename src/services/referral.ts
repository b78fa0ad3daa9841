import { isMoneyLike, Money, type MoneyLike } from '@/lib/Money';

/** The user's progress in inviting friends. The service may omit any field. */
export interface ReferralInfo {
  code?: string | undefined;
  /** Number of friends for whom the user has got a reward. */
  activatedUsers?: number;
  /** Maximum number of rewards. */
  maxActivations?: number;
  /** Reward for one friend. The friend gets the same amount. */
  promoAmount?: MoneyLike | undefined;
  earned?: MoneyLike | undefined;
  /** Rewards for friends who can still ask for a refund. */
  pending?: MoneyLike | undefined;
  /** The most that a user can earn. */
  maxPromoBalance?: MoneyLike | undefined;
}

const validAmount = (amount: MoneyLike | undefined) => (isMoneyLike(amount) ? amount : undefined);

export function readReferral(response: ReferralInfo | null): ReferralInfo {
  const promoAmount = validAmount(response?.promoAmount);
  const { maxActivations } = response ?? {};
  return {
    ...response,
    promoAmount,
    earned: validAmount(response?.earned),
    pending: validAmount(response?.pending),
    maxPromoBalance:
      validAmount(response?.maxPromoBalance) ??
      (promoAmount && maxActivations ? Money.multiply(promoAmount, maxActivations) : undefined),
  };
}

export type LeaderboardTimeFrame = 'YEARLY' | 'MONTHLY' | 'WEEKLY';

export interface LeaderboardRow {
  userId: number;
  name: string;
  surname: string;
  /** Amount earned in the time frame, without a currency. */
  score: number;
  urlImage?: string;
  rank: number;
  trust?: number | undefined;
}

/** Sorts the rows by rank. The service counts ranks from 0, the app from 1. A missing score is 0. */
export const readLeaders = (response: { rows?: Partial<LeaderboardRow>[] } | null): LeaderboardRow[] =>
  (response?.rows ?? [])
    .flatMap(({ userId, name, surname = '', score = 0, rank, ...row }, index) =>
      userId && name ? [{ ...row, userId, name, surname, score, rank: (rank ?? index) + 1 }] : [],
    )
    .sort((one, other) => one.rank - other.rank);

/**
 * Status of the reward for a friend:
 * - EARNED
 * - REDEEMABLE: will be earned on `activationDate`
 * - PENDING: the friend hasn't joined a group yet
 * - REFUNDED: the friend has left the group again
 */
export type ReferralPromoStatus = 'EARNED' | 'REDEEMABLE' | 'PENDING' | 'REFUNDED';

export interface ActivatedUser {
  id: number;
  name: string;
  surname: string;
  avatar?: string;
  trust?: number;
  promoStatus?: ReferralPromoStatus;
  activationDate?: string;
  amount?: MoneyLike | undefined;
}

export const readFriends = (response: ActivatedUser[] | null): ActivatedUser[] =>
  Object.values(response ?? [])
    .filter(({ id, name }) => id && name)
    .map((friend) => ({ ...friend, amount: validAmount(friend.amount) }));
