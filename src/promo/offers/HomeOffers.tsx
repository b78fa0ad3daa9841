import { observer } from 'mobx-react-lite';
import { FeedStore } from '@/groups/FeedStore';
import { endOf } from '@/kit/countdown';
import { lazyScreen } from '@/kit/lazyScreen';
import { hasPlace } from '@/kit/page/places';
import { PromoTag } from '@/services/groups/PromoToken';
import { FREE_MONTHS } from '@/stores/openFreeMonths';
import { UserStore } from '@/stores/UserStore';

const BlackFridayPromoBanner = lazyScreen(() => import('./BlackFridayPromoBanner'));
const CrossSellingBanner = lazyScreen(() => import('./CrossSellingBanner'));
const FreeMonthsBanner = lazyScreen(() => import('./FreeMonthsBanner'));
const NetworkReferralBanner = lazyScreen(() => import('./NetworkReferralBanner'));

const canInvite = () => UserStore.isReferralEnabled && hasPlace('/referral');

/** The one thing on offer above the tabs of the home. It is the same for all of them: another would move the tabs at a press. */
const HomeOffers = observer(function HomeOffers() {
  const { f4e, promoToUse } = UserStore.user;
  if (UserStore.canStartFreeMonths && hasPlace(FREE_MONTHS))
    return <FreeMonthsBanner component="FullNetwork" redeemCount={f4e?.details?.redeemCount} />;
  if (UserStore.isCrossSellingVisible) return <CrossSellingBanner visible />;
  const isFromSales = promoToUse?.active && promoToUse.promoTag === PromoTag.BLACK_FRIDAY;
  if (isFromSales && !UserStore.hasSentRequestWithPromoToken)
    return <BlackFridayPromoBanner amount={promoToUse.amount} end={endOf(promoToUse.expirationDate)} />;
  const isFree = UserStore.hasPromoToken === false && FeedStore.banner.referral;
  return isFree && canInvite() ? <NetworkReferralBanner /> : null;
});

export default HomeOffers;
