import { ChatIllustration } from '@/icons/ChatIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';

/** Explains to users outside the group how to get access to its chat. */
const ChatPostModal = () => (
  <Modal target="chatPost" title="ChatPostModal.title" image={<ChatIllustration />} closable>
    <Text id="ChatPostModal.description" style={{ textAlign: 'center' }} />
    <ModalButton title="ChatPostModal.button" onPress={() => ModalStore.success('chatPost')} />
  </Modal>
);

export default ChatPostModal;
