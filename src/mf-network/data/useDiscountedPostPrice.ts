import useSWR from 'swr';
import { useSharePrice } from '@/kit/data/useSharePrice';
import type { MoneyLike } from '@/lib/Money';
import { fetchRetention } from '@/services/fetchers';
import { type PromoToken, readTokens, secondGroupTokens } from '@/services/groups/PromoToken';
import { isDiscounted, tokensForGroup } from '@/services/groups/promoPricing';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { useIsPublic } from '../useIsPublic';

const settings = { fetcher: fetchRetention, dedupingInterval: 30_000, refreshInterval: 300_000 };

/** Without an answer the price shows without them. */
const useTokens = (path: string, isOn: boolean): PromoToken[] =>
  readTokens(useSWR<PromoToken[]>(isOn && path, settings).data);

type PricedPost = Pick<SharingPostHit, 'sharingPostId' | 'monthlyPrice' | 'feePrice' | 'frequency'>;

/**
 * What a share of a group costs this user, and whether that is less than it costs others: the first payment, or a renewal.
 * Guests, and places that show groups without promotions, see the full price.
 */
export function useDiscountedPostPrice(
  { sharingPostId, monthlyPrice, feePrice, frequency }: PricedPost,
  noPromo = false,
  isRenewal = false,
): [MoneyLike, boolean] {
  const isPublic = useIsPublic();
  const hasPromo = !isPublic && !noPromo;
  const forRenewal = useTokens('/tokens/getPromoTokensForRenew', hasPromo && isRenewal);
  const forFirst = useTokens('/tokens/getPromoTokensForFirstPayment', hasPromo);
  const { data: held } = useSWR<PromoToken | null>(hasPromo && !isRenewal && '/hasPromoTokenToUse', settings);
  const { total } = useSharePrice(
    { priceWithFee: monthlyPrice, fee: feePrice, frequency },
    tokensForGroup([...secondGroupTokens(held), ...forRenewal, ...forFirst], sharingPostId),
    isRenewal,
    isPublic,
  );
  return isPublic ? [monthlyPrice, false] : [total, isDiscounted(total, monthlyPrice)];
}
