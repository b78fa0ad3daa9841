import type { Money } from './money.ts';
import { firstMonths, freeMonthsSeeds, secondGroupSeeds } from './offerStories.ts';
import { referralSeeds } from './referralStories.ts';
import { daysAgo } from './time.ts';

export interface PromoCode {
  code: string;
  amount: Money;
  /** "VANITY_CODE" is the personal code of a user. */
  promoCodeType: 'STANDARD' | 'VANITY_CODE';
  referrerId?: number;
}

export interface PromoToken {
  accountId: number;
  active: boolean;
  promoTag: string;
  promoName: string;
  amount: Money;
  promoId: number;
  userPromotionId: number;
  status: string;
  discountOn: 'AMOUNT' | 'FEE';
  discountFor: 'FIRST_PAYMENT' | 'RENEW' | 'ALL';
  frequency: 'ALL' | 'MONTHLY' | 'ANNUAL';
  expirationDate: string;
  request: { sharingPostId?: number };
  sharingRequest: { sharingPostId?: number } | null;
  createdAt: string;
  /** Time of the last change, such as the use of the discount. */
  updatedAt: string | null;
  referrerFullName: string | null;
}

/** Promotion “Free for you”: Mivelo pays the owner's share while the group stays full. */
export interface FreeMonths {
  id: number;
  groupId: number;
  /** Days for which the group has been full since the last reward. */
  fullDays: number;
  redeemed: number;
  isBanned: boolean;
  isHidden: boolean;
  createdAt: string;
}

/**
 * Offer to join a second group at a reduced price. Applies if the user pays their share of the group
 * `groupId` before `expiresAt`.
 */
export interface SecondGroup {
  accountId: number;
  groupId: number;
  expiresAt: string;
}

export interface Referral {
  referrerId: number;
  accountId: number;
  /** Set if the operator has ended the waiting period of the reward. */
  earnedAt?: string;
}

/** State of a promotion for an account, in the format of the API. */
type UserPromotion = Record<string, unknown>;

export const promotionSeeds = () => ({
  promoCodes: [
    { code: 'WELCOME', amount: { value: 5, currency: 'EUR' }, promoCodeType: 'STANDARD' },
    { code: 'OLIVIA', amount: { value: 2.5, currency: 'EUR' }, promoCodeType: 'VANITY_CODE' },
  ] as PromoCode[],
  freeMonths: [
    {
      id: 711_001,
      groupId: 400_205,
      fullDays: 0,
      redeemed: 0,
      isBanned: false,
      isHidden: false,
      createdAt: daysAgo(420),
    },
    ...freeMonthsSeeds(),
  ] as FreeMonths[],
  secondGroups: secondGroupSeeds(),
  referrals: referralSeeds(),
  /** By account and promotion tag, such as "free_4_ever" or "auto_promo". */
  userPromotions: firstMonths() as Record<number, Record<string, UserPromotion>>,
  campaigns: [] as { accountId: number; campaign: unknown }[],
  clicks: [] as { accountId: number; click: unknown }[],
  /**
   * Groups to which the links of free invitations redirect, by the invitation's id. None leads to the home.
   */
  freeInvites: {} as Record<string, number>,
});
