import { CountryClosedInfoBanner } from '@/ui/messages/CountryClosedInfoBanner';
import { Text } from '@/ui/text/Text';

/** Tells people in a market that closes what becomes of their groups. */
export const ClosedMarketNotice = () => (
  <CountryClosedInfoBanner link="Post.infoBox.link">
    <b>
      <Text id="Post.infoBox.attention" />
    </b>
    <Text id="Post.infoBox.body" />
  </CountryClosedInfoBanner>
);
