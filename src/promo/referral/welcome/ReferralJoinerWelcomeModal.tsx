import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Translate } from '@/i18n/Translate';
import { CoinsIllustration } from '@/icons/CoinsIllustration';
import { isMoneyLike, Money } from '@/lib/Money';
import { forgetInvitation, type Invitation, inviterOf } from '@/stores/friendInvitation';
import { ModalStore } from '@/stores/ModalStore';
import { Button } from '@/ui/buttons/Button';
import { Modal } from '@/ui/overlays/Modal';
import { usualReward } from './usualReward';
import './ReferralJoinerWelcomeModal.css';

/** Welcomes a user whom a friend has invited, and shows the reward. Opens only once. */
const ReferralJoinerWelcomeModal = observer(function ReferralJoinerWelcomeModal() {
  const invitation = ModalStore.params.referralJoinerWelcome.invitation as Invitation | undefined;
  useEffect(() => {
    if (!invitation) ModalStore.idle('referralJoinerWelcome');
  }, [invitation]);
  if (!invitation) return null;
  const { amount } = invitation.value;

  const forget = () => void forgetInvitation(invitation.email).catch(console.warn);
  const close = () => {
    forget();
    ModalStore.idle('referralJoinerWelcome');
  };
  return (
    <Modal target="referralJoinerWelcome" closable onClose={forget} className="ReferralJoinerWelcomeModal">
      <CoinsIllustration />
      <h2>
        <Translate name="ReferralJoinerWelcomeModal.title0" />
        <br />
        <Translate name="ReferralJoinerWelcomeModal.title1" />
      </h2>
      <b>{Money.toString(isMoneyLike(amount) ? amount : usualReward())}</b>
      <Translate
        name="ReferralJoinerWelcomeModal.description"
        values={{ fullName: inviterOf(invitation) }}
        component="p"
      />
      <Button title="ReferralJoinerWelcomeModal.button" onPress={close} />
    </Modal>
  );
});

export default ReferralJoinerWelcomeModal;
