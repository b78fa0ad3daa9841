import type { PostDetails } from '@/services/groups/Group';
import type { PromoToken } from '@/services/groups/PromoToken';
import { priceShare, waivesFee } from '@/services/groups/promoPricing';
import { useIsTimedOut } from '../hooks/useIsTimedOut';
import { useUserStoreFeatures } from './useUserStoreFeatures';

type PricedPost = Pick<PostDetails, 'priceWithFee' | 'fee' | 'frequency'>;

export type SharePrice = ReturnType<typeof useSharePrice>;

/** What the user's next share of a group costs, and what leads to it. Guests have no features of the store. */
export function useSharePrice(
  { priceWithFee, fee, frequency }: PricedPost,
  tokens: readonly PromoToken[],
  isRenewal: boolean,
  isGuest = false,
) {
  // Whoever comes back to a page of yesterday sees today's price: what they had bought may have ended.
  const settings = { suspense: false, revalidateOnFocus: true };
  const { data: features, isLoading, error } = useUserStoreFeatures(settings, !isGuest);
  const isLate = useIsTimedOut(isLoading);
  const isFeeWaived = waivesFee(features);
  const share = { monthlyPrice: priceWithFee, feePrice: fee, frequency };
  return {
    ...priceShare(share, tokens, isFeeWaived, isRenewal),
    isFeeWaived,
    /** The fee may fall away. Without an answer the full price is as much as anybody will pay. */
    isOpen: isLoading && !error && !isLate,
  };
}
