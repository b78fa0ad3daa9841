import { Money } from '@/lib/Money';
import type { FeedPost } from '@/services/groups/Group';
import { UserStore } from '@/stores/UserStore';
import { useSharePrice } from '@/ui/price/useSharePrice';

/** What a group's share costs this user, for a first payment or a renewal. For observers only. */
export function usePricedPost({ details }: Pick<FeedPost, 'details'>, isRenewal = false) {
  const { price, fee, frequency } = details;
  const { total, discounts, isFeeWaived } = useSharePrice(
    { priceWithFee: price, fee: fee ?? Money.zero(price.currency), frequency },
    UserStore.getPromoToUseV2 ?? [],
    isRenewal,
  );
  return { originalPrice: price, discountedPrice: total, hasDiscount: isFeeWaived || discounts.length > 0 };
}
