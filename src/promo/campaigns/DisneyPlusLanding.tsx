import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { CloseIcon } from '@/icons/CloseIcon';
import { logoImage } from '@/icons/logoImage';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { trackClick } from '@/services/trackClick';
import { LandingStore } from '@/stores/LandingStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { IconButton } from '@/ui/buttons/IconButton';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';
import { externalUrl, partners } from './partners';
import { useAdBlocker } from './useAdBlocker';
import './DisneyPlusLanding.css';

/** Monthly price of a share. */
const SHARE_PRICE = '€1.75';

/** Opens the requested page, or goes back if the user came from another page of the app. */
function skip() {
  if (NavigationStore.isFromPresent || NavigationStore.back() === false)
    LandingStore.redirectToTarget(NavigationStore.route);
}

/** Adds the user's id to a partner's link. */
const partnerUrl = (link: string | undefined) =>
  externalUrl(link, { subid2: String(UserStore.user.id ?? '') });

const PartnerBanner = observer(function PartnerBanner() {
  const hasBlocker = useAdBlocker();
  const size = useIsWide() ? 'desktop' : 'mobile';
  const { banners, plain } = partners.streaming ?? {};
  const { link, image } = banners?.[size] ?? {};
  const url = partnerUrl(link);
  const picture = plain?.[UserStore.user.country ?? '']?.[size];

  if (hasBlocker ? !picture : !url || !image) return null;
  return (
    <div className="DisneyPlusLanding--banner">
      {hasBlocker && <img src={picture} alt="" data-plain />}
      {hasBlocker === false && url && (
        <a href={url} target="_blank" rel="noopener" onClick={() => trackClick(url)}>
          <img src={image} alt="Disney+" />
        </a>
      )}
    </div>
  );
});

/** Advertises a free trial of a streaming service. Users can then share the subscription. */
const DisneyPlusLanding = observer(function DisneyPlusLanding() {
  useEffect(() => {
    UserStore.updateOnBoarding('landed_disney_plus');
  }, []);
  const offer = partnerUrl(partners.streaming?.offer);
  return (
    <main className="DisneyPlusLanding">
      <IconButton name="IconName.close" className="DisneyPlusLanding--close" onClick={skip}>
        <CloseIcon />
      </IconButton>
      <h1>
        <Text id="DisneyPlusLanding.title" />
      </h1>
      <PartnerBanner />
      <div className="DisneyPlusLanding--box">
        <img src={logoImage} width={48} height={48} alt="" />
        <Text id="DisneyPlusLanding.descriptionTitle" />
      </div>
      <p>
        <Text id="DisneyPlusLanding.footer" inject={['DisneyPlusLanding.saving', SHARE_PRICE]} />
      </p>
      <div className="DisneyPlusLanding--ways">
        <TextButton size="large" id="DisneyPlusLanding.skip" onPress={skip} />
        {offer && (
          <LinkButton
            title="DisneyPlusLanding.buttonPurchase"
            href={offer}
            onPress={() => trackClick(offer)}
          />
        )}
      </div>
    </main>
  );
});

export default DisneyPlusLanding;
