import { useSharePrice } from '@/kit/data/useSharePrice';
import { Money } from '@/lib/Money';
import type { OwnPost } from '@/services/groups/Group';
import { hasPaidBefore } from '@/services/groups/hasPaidBefore';
import { secondGroupTokens } from '@/services/groups/PromoToken';
import { hasDiscount, tokensForGroup } from '@/services/groups/promoPricing';
import { UserStore } from '@/stores/UserStore';

const ZERO_PRICE = Money.zero('EUR');

/**
 * Returns the user's price for a share, for the first payment or a renewal. The calling component must be an
 * observer.
 */
export function usePricedPost({ details, me }: OwnPost, isRenewal = hasPaidBefore(me)) {
  const { id, price, frequency } = details;
  // The price of the user's own groups may be missing; then no price is shown.
  const { price: priceWithFee = ZERO_PRICE, fee = ZERO_PRICE } = details;
  const { promoToUse, promoToUseForRenew } = UserStore.user;
  // The tokens for this payment come first, as only the first valid token is used.
  const paymentTokens = (isRenewal ? promoToUseForRenew : secondGroupTokens(promoToUse)) ?? [];
  const { total, discounts, isFeeWaived } = useSharePrice(
    { priceWithFee, fee, frequency },
    tokensForGroup([...paymentTokens, ...UserStore.getPromoToUseV2], id),
    isRenewal,
  );
  const tokens = discounts.map(({ token }) => token);
  return { originalPrice: price, discountedPrice: total, hasDiscount: hasDiscount(tokens, isFeeWaived) };
}
