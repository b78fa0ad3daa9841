import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { FeedStore } from '@/groups/FeedStore';
import { CloseIcon } from '@/icons/CloseIcon';
import { MegaphoneIllustration } from '@/icons/MegaphoneIllustration';
import { Money } from '@/lib/Money';
import { loadWithRetry } from '@/services/onServiceBack';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { Text } from '@/ui/text/Text';
import { OfferPanel } from './OfferPanel';
import './NetworkReferralBanner.css';

/** Suggests inviting more friends to users who have already earned a reward. */
const NetworkReferralBanner = observer(function NetworkReferralBanner() {
  useEffect(() => loadWithRetry(UserStore.getReferral), []);
  const { referral, percentage } = UserStore;
  const { earned, maxPromoBalance } = referral;
  if (!earned || !maxPromoBalance || !Money.isPositive(earned) || percentage >= 100) return null;
  return (
    <OfferPanel
      text={
        <h2 className="NetworkReferralBanner--title">
          <MegaphoneIllustration />
          <Text id="NetworkReferralBanner.title" inject={[Money.toString(maxPromoBalance)]} />
        </h2>
      }
    >
      <Button
        title="NetworkReferralBanner.button"
        color="white"
        outline
        size="small"
        lower
        onPress={() => NavigationStore.stack('/referral')}
      />
      <IconButton
        className="NetworkReferralBanner--close"
        name="NetworkReferralBanner.close"
        onClick={() => FeedStore.set('banner.referral', false)}
      >
        <CloseIcon />
      </IconButton>
    </OfferPanel>
  );
});

export default NetworkReferralBanner;
