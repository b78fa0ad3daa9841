import { observer } from 'mobx-react-lite';
import { useAction } from '@/kit/buttons/useAction';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Form } from '@/ui/fields/Form';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { SupportStore } from '../SupportStore';

async function send() {
  const modal = ModalStore.opened('contact');
  if (!(await SupportStore.sendQuestion())) return false;
  modal.success();
  return ToastStore.success('Faqs.sendQuestion');
}

/** Offered to features: the short support form as a dialog. */
const ContactModal = observer(function ContactModal() {
  const sending = useAction(send);
  return (
    <Modal target="contact" title="ContactModal.title" closable>
      <p style={{ fontWeight: 600 }}>
        <Text id="ContactModal.description" />
      </p>
      <Form
        id="Contact"
        store={SupportStore}
        entries={[
          {
            form: 'dropdown',
            entry: 'type',
            title: 'ContactModal.type',
            placeholder: 'ContactModal.typePlaceholder',
            data: SupportStore.types,
            validator: { min: 1 },
          },
          {
            form: 'input',
            entry: 'message',
            textarea: true,
            title: 'ContactModal.message',
            placeholder: 'ContactModal.messagePlaceholder',
            validator: { min: 1 },
          },
        ]}
        onSubmit={sending.run}
        onInvalid={() => ToastStore.error('Button.press')}
      />
      <ModalButton type="submit" form="Contact" title="ContactModal.button" busy={sending.isBusy} />
    </Modal>
  );
});

export default ContactModal;
