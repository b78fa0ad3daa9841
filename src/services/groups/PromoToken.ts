import type { MoneyLike } from '@/lib/Money';

export const PromoTag = {
  /** A friend invited the user. */
  VIRAL_LOOP: 'viral_loop',
  /** Gives the service fee back. */
  REFUND_TOKEN: 'refund_token',
  CROSS_SELLING: 'cross_selling_promo_joiner',
  BLACK_FRIDAY: 'promo_black_friday',
  /** Pays the owner's share of a new group. */
  FREE_MONTHS: 'free_4_ever',
} as const;

/** A promotion of the user that takes something off a payment. */
export interface PromoToken {
  active: boolean;
  promoTag: string;
  promoName?: string;
  amount: MoneyLike;
  promoId?: number;
  userPromotionId?: number;
  status?: string;
  discountOn?: 'AMOUNT' | 'FEE';
  discountFor?: 'FIRST_PAYMENT' | 'RENEW' | 'ALL';
  /** "ALL", or the period of the groups that it applies to. */
  frequency?: string;
  expirationDate?: string;
  /** The group that the token is reserved for. */
  request?: { sharingPostId: number } | null;
  /** The join request that has used the token. */
  sharingRequest?: { sharingPostId: number } | null;
}

/** Stands where a token would be, so that whoever reads its members finds them without value. */
export interface NoPromoToken {
  active?: undefined;
  promoTag?: undefined;
  sharingRequest?: undefined;
  amount: Record<string, never>;
}

/** What a month in the second group costs, wherever the user lives. */
export const SECOND_GROUP_PRICE: MoneyLike = { value: 0.99, currency: 'EUR' };

/** A second group at a small price, for who pays the share of this one in time. */
export interface CrossSelling {
  promoTag?: string;
  status?: string;
  sharingPostId?: number;
  expirationDate?: string;
}

/** Mivelo pays the share of who creates a first group, for some months. */
export interface FreeMonths {
  activable?: boolean;
  amount?: MoneyLike;
  details?: { redeemCount?: number; serviceGroupTag?: Record<string, string> };
}
