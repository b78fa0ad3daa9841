import { ModalStore } from '@/stores/ModalStore';
import { CryptoStore } from './CryptoStore';

/** Before members see the credentials, they hear that the others count on their word. */
export function openLetUsKnowModal() {
  ModalStore.setStandard('Vaultlet.LetUsKnowModal', {
    closable: true,
    onPress: () => {
      CryptoStore.toggleMask();
      ModalStore.success('standard');
    },
  });
}
