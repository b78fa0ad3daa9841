import { CustomIllustration } from '@/icons/CustomIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';

/** Warns that nobody but the owner vouches for what a custom group offers. */
const CustomPostModal = () => (
  <Modal target="customPost" title="CustomPostModal.title" image={<CustomIllustration />} closable>
    <Text id="CustomPostModal.description" style={{ textAlign: 'center' }} />
    <ModalButton title="CustomPostModal.button" onPress={() => ModalStore.success('customPost')} />
  </Modal>
);

export default CustomPostModal;
