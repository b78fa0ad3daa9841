import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Translate } from '@/i18n/Translate';
import { NotFoundIllustration } from '@/icons/NotFoundIllustration';
import { AppLink } from '@/ui/buttons/AppLink';
import { advertForUser, STREAMING_LANDING } from './advertForUser';
import { externalUrl, partners } from './partners';
import { type CrowdfundingCampaign, runningCampaign } from './runningCampaign';
import { useAdBlocker } from './useAdBlocker';
import './BannerCard.css';

const Logo = ({ of: logo }: { of: string | undefined }) =>
  logo && <img src={logo} alt="" className="BannerCard--logo" decoding="async" />;

const MIN_INVESTMENT = '€20!';

function CrowdfundingCard({ amount, customers, link }: CrowdfundingCampaign) {
  const users = (
    <b>
      <Translate name="CrowdfundingCard.users" values={{ customers }} />
    </b>
  );
  return (
    <a className="BannerCard" data-look="crowdfunding" href={link} target="_blank" rel="noopener">
      <Logo of={partners.crowdfunding?.logo} />
      <span className="BannerCard--chip">
        <Translate name="CrowdfundingCard.title" />
      </span>
      <strong className="BannerCard--claim">
        <Translate name="CrowdfundingCard.subtitle1" />
        <br />
        <Translate name="CrowdfundingCard.subtitle2" />
        <br />
        <Translate name="CrowdfundingCard.subtitle3" values={{ amount }} />
      </strong>
      <span className="BannerCard--foot">
        <Translate name="CrowdfundingCard.description" values={{ users, amount: <b>{MIN_INVESTMENT}</b> }} />
      </span>
    </a>
  );
}

const AdBlockCard = () => (
  <div className="BannerCard" data-look="plain">
    <NotFoundIllustration />
    <p>
      <b>
        <Translate name="AdBlockCard.row1" />
      </b>
      <br />
      <Translate name="AdBlockCard.row2" />
      <br />
      <Translate name="AdBlockCard.row3" />
    </p>
  </div>
);

function StreamingCard() {
  const { card, impression } = partners.streaming ?? {};
  return (
    <AppLink to={STREAMING_LANDING} className="BannerCard" data-look="picture">
      <img src={card} alt="" decoding="async" />
      <span className="BannerCard--foot">
        <Translate name="DisneyPlusCard.title" />
      </span>
      {impression && <img src={impression} alt="" width={0} height={0} hidden loading="eager" />}
    </AppLink>
  );
}

function VpnOfferCard() {
  const { card, logo, offer } = partners.vpn ?? {};
  return (
    <div className="BannerCard" data-look="offer">
      <img src={card} alt="" decoding="async" />
      <div className="BannerCard--offer">
        <Logo of={logo} />
        <strong>
          <Translate name="NetworkBanner.surfsharkTitle" />
        </strong>
        <a href={externalUrl(offer)} target="_blank" rel="noopener">
          <Translate name="NetworkBanner.surfsharkButton" />
        </a>
        <small>
          <Translate name="NetworkBanner.surfsharkDescription" />
        </small>
      </div>
    </div>
  );
}

function PartnerCard({ children }: { children: ReactNode }) {
  const hasBlocker = useAdBlocker();
  if (hasBlocker === undefined) return null;
  return hasBlocker ? <AdBlockCard /> : children;
}

/** Advert between the groups of the feed. */
const BannerCard = observer(function BannerCard() {
  const campaign = runningCampaign();
  if (campaign) return <CrowdfundingCard {...campaign} />;
  return <PartnerCard>{advertForUser() === 'streaming' ? <StreamingCard /> : <VpnOfferCard />}</PartnerCard>;
});

export default BannerCard;
