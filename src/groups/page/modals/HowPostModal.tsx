import { observer } from 'mobx-react-lite';
import { BookIllustration } from '@/icons/BookIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../../PostStore';
import './HowPostModal.css';

const steps = ['one', 'two', 'three'] as const;

const HowPostModal = observer(function HowPostModal() {
  const role = PostStore.isUserOwned ? 'admin' : 'joiner';
  return (
    <Modal
      target="howPost"
      title={role === 'admin' ? 'HowPostModal.titleAdmin' : 'HowPostModal.titleJoiner'}
      image={<BookIllustration />}
      closable
    >
      <ol className="HowPostModal">
        {steps.map((step) => (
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
