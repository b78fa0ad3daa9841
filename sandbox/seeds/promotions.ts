import type { Money } from './money.ts';
import { firstMonths, freeMonthsSeeds, secondGroupSeeds } from './offerStories.ts';
import { referralSeeds } from './referralStories.ts';
import { daysAgo } from './time.ts';

export interface PromoCode {
  code: string;
  amount: Money;
  /** "VANITY_CODE" is one that a person chose to hand around. */
  promoCodeType: 'STANDARD' | 'VANITY_CODE';
  /** Whose friends get it. */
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
  /** When it was used, or otherwise changed last. */
  updatedAt: string | null;
  /** The friend through whom it came. */
  referrerFullName: string | null;
}

/** Mivelo pays the owner's share of a group that stays full. */
export interface FreeMonths {
  id: number;
  groupId: number;
  /** For how many days the group has been full since the last reward. */
  fullDays: number;
  redeemed: number;
  isBanned: boolean;
  isHidden: boolean;
  createdAt: string;
}

/** Who pays the share of this group in time may join a second one at a small price. */
export interface SecondGroup {
  accountId: number;
  groupId: number;
  expiresAt: string;
}

/** Somebody signed up with the code of a friend. */
export interface Referral {
  referrerId: number;
  accountId: number;
  /** The operator has let the reward come sooner. */
  earnedAt?: string;
}

/** The state of one promotion for one account, as the app reads it. */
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
  /** By account, then by promotion tag, such as "free_4_ever" or "auto_promo". */
  userPromotions: firstMonths() as Record<number, Record<string, UserPromotion>>,
  /** Where each account came from, by the campaign links it followed. */
  campaigns: [] as { accountId: number; campaign: unknown }[],
  /** Links and banners of promotions that people followed. */
  clicks: [] as { accountId: number; click: unknown }[],
  /** Groups that an invitation link opens for free, by the invitation's id. */
  freeInvites: {} as Record<string, number>,
});
