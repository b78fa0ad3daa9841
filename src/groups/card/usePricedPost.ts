import { useSharePrice } from '@/kit/data/useSharePrice';
import { Money } from '@/lib/Money';
import type { OwnPost } from '@/services/groups/Group';
import { secondGroupTokens } from '@/services/groups/PromoToken';
import { hasDiscount, tokensForGroup } from '@/services/groups/promoPricing';
import { UserStore } from '@/stores/UserStore';

const NOTHING = Money.zero('EUR');

/** What a group's share costs this user, for a first payment or a renewal. For observers only. */
export function usePricedPost({ details }: Pick<OwnPost, 'details'>, isRenewal = false) {
  const { id, price, frequency } = details;
  // Of an own group whose price nobody knows none shows.
  const { price: priceWithFee = NOTHING, fee = NOTHING } = details;
  const { promoToUse, promoToUseForRenew } = UserStore.user;
  // Those for renewals stand last, but the first one for this payment decides.
  const own = (isRenewal ? promoToUseForRenew : secondGroupTokens(promoToUse)) ?? [];
  const { total, discounts, isFeeWaived } = useSharePrice(
    { priceWithFee, fee, frequency },
    tokensForGroup([...own, ...UserStore.getPromoToUseV2], id),
    isRenewal,
  );
  const tokens = discounts.map(({ token }) => token);
  return { originalPrice: price, discountedPrice: total, hasDiscount: hasDiscount(tokens, isFeeWaived) };
}
