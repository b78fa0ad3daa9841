import type { MoneyLike } from '@/lib/Money';
import type { Configurations } from './records';
import { remoteSettings } from './remoteSettings';

/** How far the user has come with inviting friends. */
export interface ReferralProgram {
  /** How many friends have earned the user something. */
  activatedUsers: number;
  /** For so many of them there is a reward. */
  maxActivations: number;
  /** What one friend is worth, to the user and to the friend. */
  promoAmount: MoneyLike;
}

/** The same with the user's own code, and what it has earned. */
export interface ReferralInfo extends ReferralProgram {
  code: string;
  earned: MoneyLike;
  /** What friends have unlocked who may still ask for their money back. */
  pending: MoneyLike;
  maxPromoBalance: MoneyLike;
}

export type LeaderboardTimeFrame = 'YEARLY' | 'MONTHLY' | 'WEEKLY';

/** Somebody in the ranking of those who invite. */
export interface LeaderboardRow {
  userId: number;
  name: string;
  surname: string;
  /** What they have earned in the time frame, without a currency. */
  score: number;
  urlImage?: string | null;
  /** The service counts from 0. */
  rank: number;
  trust: number;
}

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
  avatar?: string | null;
  trust: number;
  promoStatus?: ReferralPromoStatus | null;
  /** When the reward will be earned. */
  activationDate?: string | null;
  amount?: MoneyLike | null;
}

/** Whether the operator lets people invite friends; unknown without the settings. */
export function isReferralOn(configurations: Configurations | null | undefined): boolean | undefined {
  const setting = remoteSettings.json<unknown>(configurations, 'frontEnd.referral.enabled', false);
  return setting === undefined ? undefined : Boolean(setting);
}
