import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { expiryTime } from '@/kit/countdown';
import { useAbTest } from '@/kit/experiments/ExperimentsProvider';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { Money } from '@/lib/Money';
import { PromoTag, SECOND_GROUP_PRICE } from '@/services/groups/PromoToken';
import { isPromoTokenActiveAndNotReserved } from '@/services/groups/promoPricing';
import { lazySettings } from '@/services/lazySettings';
import { useNetworkStore } from '../../NetworkStore';
import { AndroidAppBanner } from './AndroidAppBanner';
import { CrossSellingJoinerCountDownBanner } from './CrossSellingJoinerCountDownBanner';
import { FreeMonthsHomeBanner } from './FreeMonthsHomeBanner';
import { MVStoreBanner } from './MVStoreBanner';
import { OneMillionPromoBanner } from './OneMillionPromoBanner';
import { kindsToShow, type StoreBannerKind } from './storeBannerKinds';
import { useBannerData } from './useBannerData';

const FREE4EVER_PATH = '/free4ever';

/** Picks a random banner for the store and keeps it until the user owns the advertised feature. */
function useStoreBanner(ownedFeatures: readonly string[] | undefined): StoreBannerKind | undefined {
  const store = useNetworkStore();
  const isWide = useIsWide();
  const variant = useAbTest().variantOf?.('MV_STORE') ?? 'A';
  const isOn = !isWide && variant !== 'A';
  const kinds = isOn && ownedFeatures && store.isRestored ? kindsToShow(ownedFeatures) : [];
  const [random] = useState(Math.random);
  const chosenKind =
    kinds.find((kind) => kind === store.currentBanner) ?? kinds[Math.floor(random * kinds.length)];
  useEffect(() => {
    if (chosenKind && chosenKind !== store.currentBanner) void store.chooseBanner(chosenKind);
  }, [store, chosenKind]);
  return chosenKind;
}

export const HomeBannerChooser = observer(function HomeBannerChooser() {
  const navigateToUrl = useNavigateToUrl();
  const data = useBannerData();
  const storeBanner = useStoreBanner(data?.ownedFeatures);
  if (!data) return null;

  const { canActivateFreeMonths, isAndroidBrowser, token } = data;
  if (canActivateFreeMonths && isRouteOpen(FREE4EVER_PATH))
    return <FreeMonthsHomeBanner onClick={() => navigateToUrl(FREE4EVER_PATH)} />;
  if (storeBanner) return <MVStoreBanner banner={storeBanner} navigateToUrl={navigateToUrl} />;
  if (isAndroidBrowser && lazySettings.ANDROID_APP_PAGE)
    return <AndroidAppBanner address={lazySettings.ANDROID_APP_PAGE} />;
  if (!token || !isPromoTokenActiveAndNotReserved(token)) return null;
  const end = expiryTime(token.expirationDate);
  if (token.promoTag === PromoTag.CROSS_SELLING) {
    const price = Money.toString(SECOND_GROUP_PRICE);
    return <CrossSellingJoinerCountDownBanner amount={price} expireAt={end} />;
  }
  return (
    <OneMillionPromoBanner
      amount={Money.toString(token.amount)}
      onClick={() => navigateToUrl('/search')}
      end={end}
    />
  );
});
