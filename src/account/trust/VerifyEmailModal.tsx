import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { InviteMailIcon } from '@/icons/InviteMailIcon';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { resendVerificationEmail } from '@/stores/auth/resendVerificationEmail';
import { forgetVerifiedEmail, isEmailVerifiedInBrowser } from '@/stores/auth/verifiedEmail';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import './VerifyEmailModal.css';

const POLL_MS = 1000;

const reloadUser = () => UserStore.getUserInfo();

/**
 * Runs the callback of the code that opened the dialog, whether or not the address has been verified. Returns
 * false, as `success` has already closed the dialog.
 */
function finish(): false {
  ModalStore.success('verifyEmail');
  return false;
}

function checkVerification(): void {
  if (UserStore.user.verified) finish();
  if (!isEmailVerifiedInBrowser()) return;
  // Another user's address may have been verified in this browser, so the record is reloaded.
  forgetVerifiedEmail();
  void reloadUser();
}

/** Asks the user to open the verification link, and closes once the address is verified. */
const VerifyEmailModal = observer(function VerifyEmailModal() {
  useEffect(() => {
    const timer = setInterval(checkVerification, POLL_MS);
    return () => {
      clearInterval(timer);
      forgetVerifiedEmail();
    };
  }, []);
  // The link may have been opened on another device.
  useOnPageFocus(reloadUser);

  return (
    <Modal
      target="verifyEmail"
      title="VerifyEmailModal.main.title"
      image={<InviteMailIcon />}
      closable
      init={reloadUser}
      onClose={finish}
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
