import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { TextField } from '@/kit/fields/TextField';
import { AppShellStore } from '@/stores/AppShellStore';
import { v2RecoverAccount } from '@/stores/auth/passwords';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';

/** Sends the reset link and signs the user out. The link leads to the form for a new password. */
async function sendMail() {
  const { email } = UserStore.user;
  if (!email) return ToastStore.error('Button.press');
  const modal = ModalStore.opened('password');
  // Throws after showing the reason, so that nobody is signed out without a mail.
  await v2RecoverAccount(email);
  // The user has closed the dialog and continued with something else: don't sign them out.
  if (!modal.isOpen()) return ToastStore.success('PasswordModal.update', email);
  modal.success();
  // An address that was never verified may be mistyped. Its user gets no mail, and couldn't log in again.
  if (!UserStore.user.verified) return ToastStore.success('PasswordModal.update', email);
  await AppShellStore.clearStorage();
  // Shows the message although the sign-out drops all others.
  return ToastStore.showWhileMuted(() => ToastStore.success('PasswordModal.update', email));
}

const PasswordModal = observer(function PasswordModal() {
  return (
    <Modal target="password" title="PasswordModal.title" closable>
      <TextField
        label={LanguageStore.get('PasswordModal.email')}
        value={UserStore.user.email ?? ''}
        readOnly
      />
      {UserStore.user.verified && <Text id="PasswordModal.loggedOut" />}
      <ModalButton title="PasswordModal.button" onPress={sendMail} />
    </Modal>
  );
});

export default PasswordModal;
