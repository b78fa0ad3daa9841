import { hasPlace } from '@/kit/page/places';
import { AppLink } from '@/ui/buttons/AppLink';
import { Text } from '@/ui/text/Text';
import './ClosedMarketNotice.css';

const HELP = '/faqs/service-support';

/** Tells people in a market that closes what becomes of their groups. */
export const ClosedMarketNotice = () => (
  <p className="ClosedMarketNotice">
    <b>
      <Text id="Post.infoBox.attention" />
    </b>
    <Text id="Post.infoBox.body" />
    {hasPlace(HELP) && (
      <AppLink to={HELP}>
        <Text id="Post.infoBox.link" />
      </AppLink>
    )}
  </p>
);
