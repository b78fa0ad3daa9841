import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useCountdown, useIsExpired } from '@/kit/countdown';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { OfferPanel } from './OfferPanel';
import { secondGroupEnd, secondGroupPrice } from './secondGroup';
import './CrossSellingBanner.css';

interface CountdownPieceProps {
  value: string;
  unit: 'hours' | 'minutes' | 'seconds';
}

const CountdownPiece = ({ value, unit }: CountdownPieceProps) => (
  <span className="CountdownPiece">
    <b>{value}</b>
    <Text id={`CountdownPiece.unit.${unit}`} />
  </span>
);

function TimeLeft({ end }: { end: number }) {
  const [hours, minutes, seconds] = useCountdown(end);
  return (
    <div className="CrossSellingBanner--time" role="timer">
      <CountdownPiece value={hours} unit="hours" />
      <CountdownPiece value={minutes} unit="minutes" />
      <CountdownPiece value={seconds} unit="seconds" />
    </div>
  );
}

interface CrossSellingBannerProps {
  visible: boolean;
}

/**
 * Offer of a second group at a reduced price. Shows how to get the offer, or that it is active, and when it
 * expires.
 */
const CrossSellingBanner = observer(function CrossSellingBanner({ visible }: CrossSellingBannerProps) {
  const end = secondGroupEnd();
  const isOver = useIsExpired(end);
  useEffect(() => {
    // Reloads the discounts, so that prices no longer include the expired offer.
    if (isOver) void UserStore.getDiscounts();
  }, [isOver]);
  if (!visible || !UserStore.isCrossSellingVisible) return null;
  const status = UserStore.isCrossSellingActive ? 'ACTIVE' : 'PENDING';
  const { sharingPostId } = UserStore.user.crossSelling ?? {};
  const leadsToGroup = status === 'PENDING' && NavigationStore.route.includes('home') && sharingPostId;
  return (
    <OfferPanel
      color={status === 'ACTIVE' ? 'green' : 'violet'}
      end={end}
      text={
        <>
          <h2>
            <Text id={`CrossSelling.Banner.${status}.title`} inject={[secondGroupPrice()]} />
          </h2>
          {end && <Text id="CrossSelling.Banner.willExpire" />}
        </>
      }
    >
      {end && <TimeLeft end={end} />}
      {leadsToGroup && (
        <Button
          title="CrossSelling.Banner.PENDING.button"
          color="white"
          size="small"
          onPress={() => NavigationStore.stack(urlPath`/post/${sharingPostId}`)}
        />
      )}
    </OfferPanel>
  );
});

export default CrossSellingBanner;
