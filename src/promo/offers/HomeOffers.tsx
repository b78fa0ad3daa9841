import { observer } from 'mobx-react-lite';
import { FeedStore } from '@/groups/FeedStore';
import { endOf } from '@/kit/countdown';
import { lazyScreen } from '@/kit/lazyScreen';
import { PromoTag } from '@/services/groups/PromoToken';
import { UserStore } from '@/stores/UserStore';

const BlackFridayPromoBanner = lazyScreen(() => import('./BlackFridayPromoBanner'));
const CrossSellingBanner = lazyScreen(() => import('./CrossSellingBanner'));
const FreeMonthsBanner = lazyScreen(() => import('./FreeMonthsBanner'));
const NetworkReferralBanner = lazyScreen(() => import('./NetworkReferralBanner'));

/** Above the groups of everybody: what lowers the price of one. */
const Discount = observer(function Discount() {
  if (UserStore.isCrossSellingVisible) return <CrossSellingBanner visible />;
  const { promoToUse } = UserStore.user;
  if (promoToUse?.promoTag !== PromoTag.BLACK_FRIDAY || UserStore.hasSentRequestWithPromoToken) return null;
  return <BlackFridayPromoBanner amount={promoToUse.amount} end={endOf(promoToUse.expirationDate)} />;
});

/** Above those of the contacts: who has no discount may earn one by more of them. */
const Invitation = observer(function Invitation() {
  const isWanted = FeedStore.banner.referral && UserStore.isReferralEnabled;
  const isFree = UserStore.hasPromoToken === false && !UserStore.isCrossSellingVisible;
  return isWanted && isFree ? <NetworkReferralBanner /> : null;
});

/** The one thing on offer above a tab of the home. */
const HomeOffers = observer(function HomeOffers({ place }: { place: 'home' | 'contacts' }) {
  if (UserStore.canStartFreeMonths)
    return (
      <FreeMonthsBanner component="FullNetwork" redeemCount={UserStore.user.f4e?.details?.redeemCount} />
    );
  return place === 'home' ? <Discount /> : <Invitation />;
});

export default HomeOffers;
