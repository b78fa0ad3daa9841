import { isMoneyLike, Money, type MoneyLike } from '@/lib/Money';

/** How far the user has come with inviting friends. The service may leave out anything. */
export interface ReferralInfo {
  /** The user's own, to send to friends. */
  code?: string | undefined;
  /** How many friends have earned the user something. */
  activatedUsers?: number;
  /** For so many of them there is a reward. */
  maxActivations?: number;
  /** What one friend is worth, to the user and to the friend. */
  promoAmount?: MoneyLike | undefined;
  earned?: MoneyLike | undefined;
  /** What friends have unlocked who may still ask for their money back. */
  pending?: MoneyLike | undefined;
  /** All that there is to earn. */
  maxPromoBalance?: MoneyLike | undefined;
}

const moneyIn = (amount: MoneyLike | undefined) => (isMoneyLike(amount) ? amount : undefined);

export function readReferral(answer: ReferralInfo | null): ReferralInfo {
  const promoAmount = moneyIn(answer?.promoAmount);
  const { maxActivations } = answer ?? {};
  return {
    ...answer,
    promoAmount,
    earned: moneyIn(answer?.earned),
    pending: moneyIn(answer?.pending),
    maxPromoBalance:
      moneyIn(answer?.maxPromoBalance) ??
      (promoAmount && maxActivations ? Money.multiply(promoAmount, maxActivations) : undefined),
  };
}

export type LeaderboardTimeFrame = 'YEARLY' | 'MONTHLY' | 'WEEKLY';

/** Somebody in the ranking of those who invite. */
export interface LeaderboardRow {
  userId: number;
  name: string;
  surname: string;
  /** What they have earned in the time frame, without a currency. */
  score: number;
  urlImage?: string;
  rank: number;
  trust?: number | undefined;
}

/** In their order. Who is in it without a score has earned nothing yet. The service counts ranks from 0, people from 1. */
export const readLeaders = (answer: { rows?: Partial<LeaderboardRow>[] } | null): LeaderboardRow[] =>
  (answer?.rows ?? [])
    .flatMap(({ userId, name, surname = '', score = 0, rank, ...row }, place) =>
      userId && name ? [{ ...row, userId, name, surname, score, rank: (rank ?? place) + 1 }] : [],
    )
    .sort((one, other) => one.rank - other.rank);

/**
 * What has become of the reward for a friend: earned; unlocked, to be earned on a certain day; the friend has no group yet;
 * or has left the group again.
 */
export type ReferralPromoStatus = 'EARNED' | 'REDEEMABLE' | 'PENDING' | 'REFUNDED';

/** Somebody who has signed up with the user's code. */
export interface ActivatedUser {
  id: number;
  name: string;
  surname: string;
  avatar?: string;
  trust?: number;
  promoStatus?: ReferralPromoStatus;
  /** When the reward will be earned. */
  activationDate?: string;
  amount?: MoneyLike | undefined;
}

export const readFriends = (answer: ActivatedUser[] | null): ActivatedUser[] =>
  Object.values(answer ?? [])
    .filter(({ id, name }) => id && name)
    .map((friend) => ({ ...friend, amount: moneyIn(friend.amount) }));
