import { observer } from 'mobx-react-lite';
import { Translate } from '@/i18n/Translate';
import { CoinsIllustration } from '@/icons/CoinsIllustration';
import { allowsMotion } from '@/kit/allowsMotion';
import { useVariant } from '@/kit/experiments/Experiment';
import { Money } from '@/lib/Money';
import { lazySettings } from '@/services/lazySettings';
import type { LeaderboardRow } from '@/services/referral';
import { session, tokenExpiry } from '@/services/session';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { Button } from '@/ui/buttons/Button';
import { Modal } from '@/ui/overlays/Modal';
import { ReferralExperiment } from '../ReferralExperiment';
import { LeaderboardPodium } from '../ranking/LeaderboardPodium';
import { recordAppearance } from './appearances';
import { usualReward } from './usualReward';
import './ReferralWelcomeModal.css';

/** The illustration is visible if the video can't load or the user prefers reduced motion. */
const Film = () => (
  <div className="ReferralWelcomeModal--film">
    <CoinsIllustration />
    {lazySettings.REFERRAL_VIDEO && allowsMotion() && (
      <video src={lazySettings.REFERRAL_VIDEO} autoPlay muted loop playsInline disablePictureInPicture />
    )}
  </div>
);

const Offer = observer(function Offer({ leaders }: { leaders: readonly LeaderboardRow[] }) {
  const [leader] = useVariant() === 'B' ? leaders : [];
  const reward = usualReward();
  const amount = Money.toString(reward);
  if (!leader) {
    return (
      <>
        <Translate name="ReferralWelcomeModal.title" component="h2" />
        <Translate name="ReferralWelcomeModal.description" values={{ amount }} component="p" />
      </>
    );
  }
  const earned = Money.toString({ value: leader.score, currency: reward.currency });
  return (
    <>
      <Translate name="ReferralWelcomeModal.leaderboard.title" values={{ amount }} component="h2" />
      <Translate
        name="ReferralWelcomeModal.leaderboard.description"
        values={{ leader: leader.name, amount: earned }}
        component="p"
      />
      <LeaderboardPodium users={leaders} currency={reward.currency} />
    </>
  );
});

function record(): void {
  const { id } = UserStore.user;
  const expiry = tokenExpiry(session.token);
  if (id && expiry) recordAppearance(id, expiry).catch(console.warn);
}

/** Suggests inviting friends to users who share a subscription. */
const ReferralWelcomeModal = observer(function ReferralWelcomeModal() {
  const leaders = (ModalStore.params.referralWelcome.leaders ?? []) as readonly LeaderboardRow[];
  const invite = () => {
    record();
    ModalStore.idle('referralWelcome');
    NavigationStore.stack('/referral?referralShareModal=1');
  };
  return (
    <Modal target="referralWelcome" closable onClose={record} className="ReferralWelcomeModal">
      <Film />
      <ReferralExperiment>
        <Offer leaders={leaders} />
      </ReferralExperiment>
      <Button title="ReferralWelcomeModal.button" color="red" onPress={invite} />
    </Modal>
  );
});

export default ReferralWelcomeModal;
