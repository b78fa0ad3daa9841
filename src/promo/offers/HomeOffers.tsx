import { observer } from 'mobx-react-lite';
import { FeedStore } from '@/groups/FeedStore';
import { expiryTime } from '@/kit/countdown';
import { lazyScreen } from '@/kit/lazyScreen';
import { PromoTag } from '@/services/groups/PromoToken';
import { UserStore } from '@/stores/UserStore';

const BlackFridayPromoBanner = lazyScreen(() => import('./BlackFridayPromoBanner'));
const CrossSellingBanner = lazyScreen(() => import('./CrossSellingBanner'));
const FreeMonthsBanner = lazyScreen(() => import('./FreeMonthsBanner'));
const NetworkReferralBanner = lazyScreen(() => import('./NetworkReferralBanner'));

/** Discount for joining a group, shown above the list of all groups. */
const Discount = observer(function Discount() {
  if (UserStore.isCrossSellingVisible) return <CrossSellingBanner visible />;
  const { promoToUse } = UserStore.user;
  if (promoToUse?.promoTag !== PromoTag.BLACK_FRIDAY || UserStore.hasSentRequestWithPromoToken) return null;
  return <BlackFridayPromoBanner amount={promoToUse.amount} end={expiryTime(promoToUse.expirationDate)} />;
});

/** Shown above the contacts' groups. Users without a discount can earn one by inviting friends. */
const ReferralInvitation = observer(function ReferralInvitation() {
  const isEnabled = FeedStore.banner.referral && UserStore.isReferralEnabled;
  const hasNoDiscount = UserStore.hasPromoToken === false && !UserStore.isCrossSellingVisible;
  return isEnabled && hasNoDiscount ? <NetworkReferralBanner /> : null;
});

/** Shows at most one offer above a tab of the home page. */
const HomeOffers = observer(function HomeOffers({ place }: { place: 'home' | 'contacts' }) {
  if (UserStore.canStartFreeMonths)
    return (
      <FreeMonthsBanner component="FullNetwork" redeemCount={UserStore.user.f4e?.details?.redeemCount} />
    );
  return place === 'home' ? <Discount /> : <ReferralInvitation />;
});

export default HomeOffers;
