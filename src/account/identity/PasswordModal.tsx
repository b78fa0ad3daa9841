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

/** The link in the mail sets a new password, with which the user comes back. */
async function sendMail() {
  const { email } = UserStore.user;
  if (!email) return ToastStore.error('Button.press');
  const modal = ModalStore.opened('password');
  await v2RecoverAccount(email);
  // Who has closed the dialog meanwhile is in the middle of something else.
  if (!modal.isOpen()) return ToastStore.success('PasswordModal.update', email);
  modal.success();
  await AppShellStore.clearStorage();
  // Not before: the sign-out takes every message off the screen.
  return ToastStore.showWhileMuted(() => ToastStore.success('PasswordModal.update', email));
}

/** Says where the mail goes with which the password is replaced. */
const PasswordModal = observer(function PasswordModal() {
  return (
    <Modal target="password" title="PasswordModal.title" closable>
      <TextField
        label={LanguageStore.get('PasswordModal.email')}
        value={UserStore.user.email ?? ''}
        readOnly
      />
      <ModalButton title="PasswordModal.button" onPress={sendMail} />
    </Modal>
  );
});

export default PasswordModal;
