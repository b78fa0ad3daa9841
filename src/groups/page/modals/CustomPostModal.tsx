import { CustomIllustration } from '@/icons/CustomIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';

/** Warns that only the owner is responsible for the content of a custom group. */
const CustomPostModal = () => (
  <Modal target="customPost" title="CustomPostModal.title" image={<CustomIllustration />} closable>
    <Text id="CustomPostModal.description" style={{ textAlign: 'center' }} />
    <ModalButton title="CustomPostModal.button" onPress={() => ModalStore.success('customPost')} />
  </Modal>
);

export default CustomPostModal;
