import { observer } from 'mobx-react-lite';
import { FeedStore } from '@/groups/FeedStore';
import { endOf } from '@/kit/countdown';
import { lazyScreen } from '@/kit/lazyScreen';
import { hasPlace } from '@/kit/page/places';
import { PromoTag } from '@/services/groups/PromoToken';
import { NavigationStore } from '@/stores/NavigationStore';
import { FREE_MONTHS } from '@/stores/openFreeMonths';
import { UserStore } from '@/stores/UserStore';

const BlackFridayPromoBanner = lazyScreen(() => import('./BlackFridayPromoBanner'));
const CrossSellingBanner = lazyScreen(() => import('./CrossSellingBanner'));
const FreeMonthsBanner = lazyScreen(() => import('./FreeMonthsBanner'));
const NetworkReferralBanner = lazyScreen(() => import('./NetworkReferralBanner'));

/** What makes a share cheaper stands above the groups that one could join. */
const PromoHotSpotBanner = observer(function PromoHotSpotBanner() {
  const { promoToUse } = UserStore.user;
  if (UserStore.isCrossSellingVisible) return <CrossSellingBanner visible />;
  const isFromSales = promoToUse?.active && promoToUse.promoTag === PromoTag.BLACK_FRIDAY;
  return isFromSales && !UserStore.hasSentRequestWithPromoToken ? (
    <BlackFridayPromoBanner amount={promoToUse.amount} end={endOf(promoToUse.expirationDate)} />
  ) : null;
});

const canInvite = () => UserStore.isReferralEnabled && hasPlace('/referral');

/** The one thing on offer above the tabs of the home. */
const HomeOffers = observer(function HomeOffers() {
  const { redeemCount } = UserStore.user.f4e?.details ?? {};
  if (UserStore.canStartFreeMonths && redeemCount && hasPlace(FREE_MONTHS))
    return (
      <FreeMonthsBanner component="FullNetwork" redeemCount={redeemCount} descriptionInject={[redeemCount]} />
    );
  if (NavigationStore.route.startsWith('/home/full')) return <PromoHotSpotBanner />;
  const hasOther = UserStore.hasPromoToken !== false || UserStore.isCrossSellingVisible;
  return FeedStore.banner.referral && !hasOther && canInvite() ? <NetworkReferralBanner /> : null;
});

export default HomeOffers;
