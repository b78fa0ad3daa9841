import { isMoneyLike, type MoneyLike } from '@/lib/Money';

export const PromoTag = {
  /** For users who were invited by a friend. */
  VIRAL_LOOP: 'viral_loop',
  /** Refunds the service fee. */
  REFUND_TOKEN: 'refund_token',
  CROSS_SELLING: 'cross_selling_promo_joiner',
  BLACK_FRIDAY: 'promo_black_friday',
  /** Pays the owner's share of a new group. */
  FREE_MONTHS: 'free_4_ever',
} as const;

export interface PromoToken {
  active: boolean;
  promoTag: string;
  promoName?: string;
  amount: MoneyLike;
  promoId?: number;
  userPromotionId?: number;
  status?: string;
  /** "PRICE" is only set by the app: `amount` is then the reduced price, not the discount. */
  discountOn?: 'AMOUNT' | 'FEE' | 'PRICE';
  discountFor?: 'FIRST_PAYMENT' | 'RENEW' | 'ALL';
  /** "ALL", or the payment period of the groups to which it applies. */
  frequency?: string;
  expirationDate?: string;
  /** The group whose join request has reserved the token. */
  request?: { sharingPostId: number } | null;
  /** The join request that has used the token. */
  sharingRequest?: { sharingPostId: number } | null;
}

export const readTokens = (response: object | null | undefined): PromoToken[] =>
  Object.values(response ?? {}).filter(({ amount }: Partial<PromoToken>) => isMoneyLike(amount));

/** Takes the place of a missing token, so that its fields can be read. */
export interface NoPromoToken {
  active?: undefined;
  promoTag?: undefined;
  sharingRequest?: undefined;
  amount: Record<string, never>;
}

/** Price of the first month in a second group, in all countries. */
export const SECOND_GROUP_PRICE: MoneyLike = { value: 0.99, currency: 'EUR' };

/**
 * For lists of groups: returns the user's promotion for a second group as a token with the reduced price. The
 * service only returns the discount for a single group, as it depends on the group's price.
 */
export const secondGroupTokens = (token: PromoToken | NoPromoToken | null | undefined): PromoToken[] =>
  token?.active && token.promoTag === PromoTag.CROSS_SELLING
    ? [{ ...token, amount: SECOND_GROUP_PRICE, discountOn: 'PRICE', discountFor: 'FIRST_PAYMENT' }]
    : [];

/**
 * Offer to join a second group at a reduced price. Applies if the user pays their share of the group
 * `sharingPostId` before `expirationDate`.
 */
export interface CrossSelling {
  promoTag?: string;
  status?: string;
  sharingPostId?: number;
  expirationDate?: string;
}

/** Promotion for the owners of a first group: Mivelo pays their share for some months. */
export interface FreeMonths {
  activable?: boolean;
  amount?: MoneyLike;
  details?: { redeemCount?: number; serviceGroupTag?: Record<string, string> };
}
