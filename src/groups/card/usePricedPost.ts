import { useSharePrice } from '@/kit/data/useSharePrice';
import type { FeedPost } from '@/services/groups/Group';
import { secondGroupTokens } from '@/services/groups/PromoToken';
import { hasDiscount, tokensForGroup } from '@/services/groups/promoPricing';
import { UserStore } from '@/stores/UserStore';

/** What a group's share costs this user, for a first payment or a renewal. For observers only. */
export function usePricedPost({ details }: Pick<FeedPost, 'details'>, isRenewal = false) {
  const { id, price, fee, frequency } = details;
  const { promoToUse, promoToUseForRenew } = UserStore.user;
  // Those for renewals stand last, but the first one for this payment decides.
  const own = (isRenewal ? promoToUseForRenew : secondGroupTokens(promoToUse)) ?? [];
  const { total, discounts, isFeeWaived } = useSharePrice(
    { priceWithFee: price, fee, frequency },
    tokensForGroup([...own, ...UserStore.getPromoToUseV2], id),
    isRenewal,
  );
  const tokens = discounts.map(({ token }) => token);
  return { originalPrice: price, discountedPrice: total, hasDiscount: hasDiscount(tokens, isFeeWaived) };
}
