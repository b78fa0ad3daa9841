import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { LockedIllustration } from '@/icons/LockedIllustration';
import { useAction } from '@/kit/buttons/useAction';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { CreateStore } from '../CreateStore';
import { AdminCredentials, type Confirmation } from './AdminCredentials';
import { openFirstMessage } from './openFirstMessage';
import { publishWithCredentials } from './publishGroup';

function skipCredentials() {
  ModalStore.success('vaultletAdmin');
  openFirstMessage();
}

/** Asks for the shared credentials, then for a confirmation, and creates the group. */
const VaultletAdminModal = observer(function VaultletAdminModal() {
  const [isConfirming, setConfirming] = useState(false);
  const [confirmation, setConfirmation] = useState<Confirmation>({ repeated: '', isAgreed: false });
  const publishing = useAction(publishWithCredentials);
  const serviceName = CreateStore._serviceName;

  if (isConfirming) {
    const descriptionParts = (['header', 'footer'] as const).map((part) =>
      LanguageStore.get(`Vaultlet.AdminConfirmModal.description.${part}`),
    );
    return (
      <Modal
        target="vaultletAdmin"
        title="Vaultlet.AdminConfirmModal.title"
        image={<LockedIllustration />}
        closable
      >
        <Text id="Vaultlet.AdminConfirmModal.description.body" inject={descriptionParts} />
        <ModalButton
          title="Vaultlet.AdminConfirmModal.button.confirm"
          busy={publishing.isBusy}
          onPress={publishing.run}
        />
        <ModalButton
          title="Vaultlet.AdminConfirmModal.button.checkAgain"
          outline
          disabled={publishing.isBusy}
          onPress={() => setConfirming(false)}
        />
      </Modal>
    );
  }
  return (
    <Modal target="vaultletAdmin" title="Vaultlet.AdminModal.title" image={<LockedIllustration />} closable>
      <Text id="Vaultlet.AdminModal.description" inject={[serviceName]} />
      <AdminCredentials {...{ confirmation, setConfirmation }} onSubmit={() => setConfirming(true)} />
      <ModalButton title="Vaultlet.AdminModal.reset.later" outline onPress={skipCredentials} />
    </Modal>
  );
});

export default VaultletAdminModal;
