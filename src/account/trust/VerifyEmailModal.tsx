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

/** Closing the dialog also runs the callback of the code that opened it. */
function end(): false {
  ModalStore.success('verifyEmail');
  return false;
}

function look(): void {
  if (UserStore.user.verified) end();
  if (!isEmailVerifiedHere()) return;
  // Another user's address may have been verified in this browser, so the record is reloaded.
  forgetVerifiedEmail();
  void ask();
}

/** Asks the user to open the verification link, and closes once the address is verified. */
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
