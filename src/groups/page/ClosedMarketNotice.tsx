import { CountryClosedInfoBanner } from '@/ui/messages/CountryClosedInfoBanner';
import { Text } from '@/ui/text/Text';

/** Explains what happens to the groups in a closed market. */
export const ClosedMarketNotice = () => (
  <CountryClosedInfoBanner link="Post.infoBox.link">
    <b>
      <Text id="Post.infoBox.attention" />
    </b>
    <Text id="Post.infoBox.body" />
  </CountryClosedInfoBanner>
);
