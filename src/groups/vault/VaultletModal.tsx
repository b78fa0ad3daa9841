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

/** A group's credentials on a wide screen, with the members' word beside them. */
const VaultletModal = observer(function VaultletModal() {
  const { isAuthorized } = VaultletStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever was removed meanwhile has nothing to see there any more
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
    // Who has seen the credentials may have something to say of the group.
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
