import { observer } from 'mobx-react-lite';
import { BookIllustration } from '@/icons/BookIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../../PostStore';
import './HowPostModal.css';

const steps = ['one', 'two', 'three'] as const;

/** How far somebody has come with the group. */
function findRole() {
  const { isUserOwned, isUserJoinedOrSuspended, hasUserAsked, isBeingPaid } = PostStore;
  if (isUserOwned) return 'admin';
  if (isUserJoinedOrSuspended) return 'member';
  return hasUserAsked || isBeingPaid ? 'asked' : 'joiner';
}

/** What comes next in a group, for who runs it, for who is in it, and for who would like to be. */
const HowPostModal = observer(function HowPostModal() {
  const role = findRole();
  // Whoever has been accepted waits for no answer any more.
  const isAnswered = role === 'asked' && !PostStore.isUserPending;
  return (
    <Modal
      target="howPost"
      title={role === 'joiner' ? 'HowPostModal.titleJoiner' : 'HowPostModal.titleAdmin'}
      image={<BookIllustration />}
      closable
    >
      <ol className="HowPostModal">
        {steps.slice(isAnswered ? 1 : 0).map((step) => (
          <li key={step}>
            <b>
              <Text id={`HowPostModal.${step}.${role}.title`} />
            </b>
            <Text id={`HowPostModal.${step}.${role}.description`} />
          </li>
        ))}
      </ol>
      <ModalButton title="HowPostModal.button" onPress={() => ModalStore.success('howPost')} />
    </Modal>
  );
});

export default HowPostModal;
