import useSWR from 'swr';
import { useSharePrice } from '@/kit/data/useSharePrice';
import type { MoneyLike } from '@/lib/Money';
import { fetchRetention } from '@/services/fetchers';
import { type PromoToken, readTokens, secondGroupTokens } from '@/services/groups/PromoToken';
import { isDiscounted, tokensForGroup } from '@/services/groups/promoPricing';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { useIsPublic } from '../useIsPublic';

const swrOptions = { fetcher: fetchRetention, dedupingInterval: 30_000, refreshInterval: 300_000 };

/** Returns no tokens if the request fails, so that the full price is shown. */
const useTokens = (path: string, isOn: boolean): PromoToken[] =>
  readTokens(useSWR<PromoToken[]>(isOn && path, swrOptions).data);

type PricedPost = Pick<SharingPostHit, 'sharingPostId' | 'monthlyPrice' | 'feePrice' | 'frequency'>;

/**
 * Price that this user pays for a share, and whether it is discounted. Promotions are ignored for guests and
 * with `noPromo`.
 */
export function useDiscountedPostPrice(
  { sharingPostId, monthlyPrice, feePrice, frequency }: PricedPost,
  noPromo = false,
  isRenewal = false,
): [MoneyLike, boolean] {
  const isPublic = useIsPublic();
  const hasPromo = !isPublic && !noPromo;
  const renewalTokens = useTokens('/tokens/getPromoTokensForRenew', hasPromo && isRenewal);
  const firstPaymentTokens = useTokens('/tokens/getPromoTokensForFirstPayment', hasPromo);
  const { data: heldToken } = useSWR<PromoToken | null>(
    hasPromo && !isRenewal && '/hasPromoTokenToUse',
    swrOptions,
  );
  const { total } = useSharePrice(
    { priceWithFee: monthlyPrice, fee: feePrice, frequency },
    tokensForGroup([...secondGroupTokens(heldToken), ...renewalTokens, ...firstPaymentTokens], sharingPostId),
    isRenewal,
    isPublic,
  );
  return isPublic ? [monthlyPrice, false] : [total, isDiscounted(total, monthlyPrice)];
}
