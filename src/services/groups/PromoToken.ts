import { isMoneyLike, type MoneyLike } from '@/lib/Money';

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
  /** "PRICE" is the app's own: the amount is what is left to pay. */
  discountOn?: 'AMOUNT' | 'FEE' | 'PRICE';
  discountFor?: 'FIRST_PAYMENT' | 'RENEW' | 'ALL';
  /** "ALL", or the period of the groups that it applies to. */
  frequency?: string;
  expirationDate?: string;
  /** The group that the token is reserved for. */
  request?: { sharingPostId: number } | null;
  /** The join request that has used the token. */
  sharingRequest?: { sharingPostId: number } | null;
}

/** What takes something off, of the promotions in an answer. */
export const readTokens = (answer: object | null | undefined): PromoToken[] =>
  Object.values(answer ?? {}).filter(({ amount }: Partial<PromoToken>) => isMoneyLike(amount));

/** Stands where a token would be, so that whoever reads its members finds them without value. */
export interface NoPromoToken {
  active?: undefined;
  promoTag?: undefined;
  sharingRequest?: undefined;
  amount: Record<string, never>;
}

/** What a month in the second group costs, wherever the user lives. */
export const SECOND_GROUP_PRICE: MoneyLike = { value: 0.99, currency: 'EUR' };

/**
 * The promotion that the user holds, for lists of groups, if it is a second group at that price: what it takes off differs from
 * group to group, so that the service names it only for one that somebody opens.
 */
export const secondGroupTokens = (held: PromoToken | NoPromoToken | null | undefined): PromoToken[] =>
  held?.active && held.promoTag === PromoTag.CROSS_SELLING
    ? [{ ...held, amount: SECOND_GROUP_PRICE, discountOn: 'PRICE', discountFor: 'FIRST_PAYMENT' }]
    : [];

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
