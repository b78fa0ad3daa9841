import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { LockedIllustration } from '@/icons/LockedIllustration';
import { useAction } from '@/kit/buttons/useAction';
import { isError } from '@/services/AppError';
import { saveSecret } from '@/services/groups/secrets';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { CreateStore } from '../CreateStore';
import { AdminCredentials } from './AdminCredentials';
import { isStillHere, openNewGroup } from './openNewGroup';

async function publish() {
  const { credentials, vaultletType, groupTag: tag } = CreateStore;
  const isHere = isStillHere();
  const groupId = await CreateStore.publish();
  if (!groupId) return;
  // The group is open now. Its page asks for the credentials once more if they didn't get there.
  const reply = await saveSecret(groupId, credentials, vaultletType || undefined);
  if (isError(reply)) ToastStore.failure(reply, 'CryptoStore.setVault');
  else ToastStore.success('CryptoStore.setVault');
  if (UserStore.isFreeForYouActivable)
    void UserStore.sendUserTrackedDataF4U(undefined, tag, { groupCreated: true, vaultletFilled: true });
  if (!isHere()) return;
  ModalStore.success('vaultletAdmin');
  openNewGroup(groupId);
}

/** Whoever has no credentials at hand goes on without them. */
function goOnWithout() {
  ModalStore.success('vaultletAdmin');
  ModalStore.pending('createInfo');
}

/** Takes the credentials that the members will share, has their owner look at them again, and publishes the group. */
const VaultletAdminModal = observer(function VaultletAdminModal() {
  const [isChecking, setChecking] = useState(false);
  const publishing = useAction(publish);
  const name = CreateStore._serviceName;

  if (isChecking) {
    const values = (['header', 'footer'] as const).map((part) =>
      LanguageStore.get(`Vaultlet.AdminConfirmModal.description.${part}`),
    );
    return (
      <Modal
        target="vaultletAdmin"
        title="Vaultlet.AdminConfirmModal.title"
        image={<LockedIllustration />}
        closable
        onClose={() => !publishing.isBusy}
      >
        <Text id="Vaultlet.AdminConfirmModal.description.body" inject={values} />
        <ModalButton
          title="Vaultlet.AdminConfirmModal.button.confirm"
          busy={publishing.isBusy}
          onPress={publishing.run}
        />
        <ModalButton
          title="Vaultlet.AdminConfirmModal.button.checkAgain"
          outline
          disabled={publishing.isBusy}
          onPress={() => setChecking(false)}
        />
      </Modal>
    );
  }
  return (
    <Modal target="vaultletAdmin" title="Vaultlet.AdminModal.title" image={<LockedIllustration />} closable>
      <Text id="Vaultlet.AdminModal.description" inject={[name]} />
      <AdminCredentials onSubmit={() => setChecking(true)} />
      <ModalButton title="Vaultlet.AdminModal.reset.later" outline onPress={goOnWithout} />
    </Modal>
  );
});

export default VaultletAdminModal;
