import { observer } from 'mobx-react-lite';
import { ChatIllustration } from '@/icons/ChatIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { nextStep } from '../../button/nextStep';
import { PostStore } from '../../PostStore';

function descriptionKey() {
  const { isUserAccepted, isUserConfirm, isBeingPaid, wasInvited } = PostStore;
  if (isUserAccepted || isUserConfirm || isBeingPaid || wasInvited) return 'accepted';
  // The description names the button with which people ask to join.
  return nextStep()?.title === 'Post.buttonJoin' ? 'description' : 'asked';
}

/** Explains to users outside the group how to get access to its chat. */
const ChatPostModal = observer(() => (
  <Modal target="chatPost" title="ChatPostModal.title" image={<ChatIllustration />} closable>
    <Text id={`ChatPostModal.${descriptionKey()}`} style={{ textAlign: 'center' }} />
    <ModalButton title="ChatPostModal.button" onPress={() => ModalStore.success('chatPost')} />
  </Modal>
));

export default ChatPostModal;
