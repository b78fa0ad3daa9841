import { useUserStoreFeatures } from '@/kit/data/useUserStoreFeatures';
import { Money, type MoneyLike } from '@/lib/Money';
import { type PromoDiscount, priceShare } from '@/services/groups/promoPricing';
import { PostStore } from '../PostStore';

interface ShownPrice {
  /** What an owner gets, or what this user pays for one period. */
  total: MoneyLike;
  /** Without promotions. */
  full: MoneyLike;
  discounts: PromoDiscount[];
  hasNoFee: boolean;
}

/** The price of the open group for the user who looks at it. To be used by an observer. */
export function useSharePrice(): ShownPrice | undefined {
  const { data: features } = useUserStoreFeatures({ suspense: false });
  const hasNoFee = features?.some(({ tag }) => tag === 'NO_FEE') ?? false;
  const { post, promoTokens, isRenew, isUserOwned } = PostStore;
  const { priceNoFee, priceWithFee, fee, frequency } = post;
  if (!priceNoFee || !priceWithFee || !frequency) return undefined;
  if (isUserOwned) return { total: priceNoFee, full: priceNoFee, discounts: [], hasNoFee };
  const share = { monthlyPrice: priceWithFee, feePrice: fee ?? Money.zero(priceWithFee.currency), frequency };
  return { ...priceShare(share, promoTokens, hasNoFee, isRenew), full: priceWithFee, hasNoFee };
}
