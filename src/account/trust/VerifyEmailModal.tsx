import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { InviteMailIcon } from '@/icons/InviteMailIcon';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { resendVerificationEmail } from '@/stores/auth/resendVerificationEmail';
import { forgetVerifiedEmail, isEmailVerifiedHere } from '@/stores/auth/verification';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import './VerifyEmailModal.css';

const LOOK_MS = 1000;

const ask = () => UserStore.getUserInfo();

/** However it ends, whoever has opened it goes on. */
function end(): false {
  ModalStore.success('verifyEmail');
  return false;
}

function look(): void {
  if (UserStore.user.verified) end();
  if (!isEmailVerifiedHere()) return;
  // It may have been somebody else's address, so the record has to say it.
  forgetVerifiedEmail();
  void ask();
}

/** Sends somebody to the mail with the link, and closes once that has been opened. */
const VerifyEmailModal = observer(function VerifyEmailModal() {
  useEffect(() => {
    const timer = setInterval(look, LOOK_MS);
    return () => {
      clearInterval(timer);
      forgetVerifiedEmail();
    };
  }, []);
  // The link may have been opened on another device.
  useOnPageFocus(ask);

  return (
    <Modal
      target="verifyEmail"
      title="VerifyEmailModal.main.title"
      image={<InviteMailIcon />}
      closable
      init={ask}
      onClose={end}
    >
      <Text id="VerifyEmailModal.main.description" />
      <p className="VerifyEmailModal--address">
        <Text id="VerifyEmailModal.email.old.title" />
        <strong>{UserStore.user.email}</strong>
      </p>
      <ModalButton title="VerifyEmailModal.buttonResend" onPress={resendVerificationEmail} />
    </Modal>
  );
});

export default VerifyEmailModal;
