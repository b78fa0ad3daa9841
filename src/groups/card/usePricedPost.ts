import { useUserStoreFeatures } from '@/kit/data/useUserStoreFeatures';
import { Money } from '@/lib/Money';
import type { FeedPost } from '@/services/groups/Group';
import { priceShare } from '@/services/groups/promoPricing';
import { UserStore } from '@/stores/UserStore';

/** What a group's share costs this user, for a first payment or a renewal. For observers only. */
export function usePricedPost({ details }: Pick<FeedPost, 'details'>, isRenewal = false) {
  const { price, fee, frequency } = details;
  const { data: features } = useUserStoreFeatures({ suspense: false });
  const hasNoFee = features?.some(({ tag }) => tag === 'NO_FEE') ?? false;
  const share = { monthlyPrice: price, feePrice: fee ?? Money.zero(price.currency), frequency };
  const { total, discounts } = priceShare(share, UserStore.getPromoToUseV2 ?? [], hasNoFee, isRenewal);
  return { originalPrice: price, discountedPrice: total, hasDiscount: hasNoFee || discounts.length > 0 };
}
