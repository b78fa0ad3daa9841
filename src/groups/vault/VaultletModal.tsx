import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { confirmDiscard } from '@/stores/confirmDiscard';
import { ModalStore } from '@/stores/ModalStore';
import { Modal } from '@/ui/overlays/Modal';
import { PostStore } from '../PostStore';
import { RatingStore } from '../RatingStore';
import { CryptoStore } from './CryptoStore';
import { VaultletManager } from './VaultletManager';
import { VaultletRatingsPanel } from './VaultletRatingsPanel';
import { VaultletStore } from './VaultletStore';

/** The credentials on wide screens, with the members' ratings. */
const VaultletModal = observer(function VaultletModal() {
  const { isAuthorized } = VaultletStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: closes the dialog when the member is removed
  useEffect(() => {
    if (!isAuthorized) ModalStore.idle('vaultlet');
  }, [isAuthorized]);
  const close = () => {
    if (CryptoStore.isUnsaved) {
      confirmDiscard(() => {
        CryptoStore.discard();
        ModalStore.idle('vaultlet');
      });
      return false;
    }
    // Check whether the user has rated the group. If not, the group page asks for a rating.
    return RatingStore.hasUserRated(PostStore.id);
  };
  return (
    <Modal target="vaultlet" title="Vaultlet.PostRow.title" width="60%" closable onClose={close}>
      <div className="VaultletModal">
        <VaultletManager />
        <VaultletRatingsPanel />
      </div>
    </Modal>
  );
});

export default VaultletModal;
