import { useSharePrice } from '@/kit/data/useSharePrice';
import { Money } from '@/lib/Money';
import type { FeedPost } from '@/services/groups/Group';
import { hasDiscount, tokensForGroup } from '@/services/groups/promoPricing';
import { UserStore } from '@/stores/UserStore';

/** What a group's share costs this user, for a first payment or a renewal. For observers only. */
export function usePricedPost({ details }: Pick<FeedPost, 'details'>, isRenewal = false) {
  const { id, price, fee, frequency } = details;
  const { total, discounts, isFeeWaived } = useSharePrice(
    { priceWithFee: price, fee: fee ?? Money.zero(price.currency), frequency },
    tokensForGroup(UserStore.getPromoToUseV2 ?? [], id),
    isRenewal,
  );
  const tokens = discounts.map(({ token }) => token);
  return { originalPrice: price, discountedPrice: total, hasDiscount: hasDiscount(tokens, isFeeWaived) };
}
