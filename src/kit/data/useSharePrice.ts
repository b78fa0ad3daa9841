import type { PostDetails } from '@/services/groups/Group';
import type { PromoToken } from '@/services/groups/PromoToken';
import { priceShare, waivesFee } from '@/services/groups/promoPricing';
import { useIsTimedOut } from '../hooks/useIsTimedOut';
import { useUserStoreFeatures } from './useUserStoreFeatures';

type PricedPost = Pick<PostDetails, 'priceWithFee' | 'fee' | 'frequency'>;

export type SharePrice = ReturnType<typeof useSharePrice>;

/**
 * Total price of the user's next share of a group, with the discounts. Guests have no store features that
 * could waive the fee.
 */
export function useSharePrice(
  { priceWithFee, fee, frequency }: PricedPost,
  tokens: readonly PromoToken[],
  isRenewal: boolean,
  isGuest = false,
) {
  // Features may have expired since the user last looked at the page.
  const settings = { suspense: false, revalidateOnFocus: true };
  const { data: features, isLoading, error } = useUserStoreFeatures(settings, !isGuest);
  const isTimedOut = useIsTimedOut(isLoading);
  const isFeeWaived = waivesFee(features);
  const share = { monthlyPrice: priceWithFee, feePrice: fee, frequency };
  return {
    ...priceShare(share, tokens, isFeeWaived, isRenewal),
    isFeeWaived,
    /**
     * True while it is unknown whether the fee is waived. After an error or a timeout, the price includes the
     * fee.
     */
    isOpen: isLoading && !error && !isTimedOut,
  };
}
