import { ChatIllustration } from '@/icons/ChatIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';

/** Tells somebody who isn't in the group yet how to get into its chat. */
const ChatPostModal = () => (
  <Modal target="chatPost" title="ChatPostModal.title" image={<ChatIllustration />} closable>
    <Text id="ChatPostModal.description" style={{ textAlign: 'center' }} />
    <ModalButton title="ChatPostModal.button" onPress={() => ModalStore.success('chatPost')} />
  </Modal>
);

export default ChatPostModal;
