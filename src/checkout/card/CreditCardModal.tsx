import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { runtimeKey, type TextKey } from '@/i18n/Texts';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { CaptchaWidget } from '@/ui/fields/CaptchaWidget';
import { Modal } from '@/ui/overlays/Modal';
import { Text, type TextValues } from '@/ui/text/Text';
import { CardStore } from '../CardStore';
import { CardForm } from './CardForm';

/** What whoever opens the modal hands to it. */
interface Opening {
  title?: string;
  description?: string;
  button?: TextKey;
  image?: string;
  inject?: TextValues;
  closable?: boolean;
  /** Runs when the modal opens. */
  init?: () => unknown;
  onSave?: () => unknown;
}

function closeIfSaved() {
  if (CardStore.isSaved) ModalStore.idle('creditCard');
}

/** Asks for a card wherever the user is, except where one can be added anyway. */
const CreditCardModal = observer(function CreditCardModal() {
  const { pathname } = useLocation();
  const { title = '', description = '', ...opening }: Opening = ModalStore.params;
  const { button = 'CreditCardModal.button', image, inject, closable = true, init, onSave } = opening;

  useEffect(closeIfSaved, []);
  if (CardStore.isSaved || pathname === '/credit-card') return null;

  const open = async () => {
    await CardStore.load();
    closeIfSaved();
    await init?.();
  };

  const save = async () => {
    if (!(await CardStore.save())) return;
    ModalStore.success('creditCard');
    onSave?.();
  };

  return (
    <Modal target="creditCard" title={runtimeKey(title)} image={image} closable={closable} init={open}>
      <CaptchaWidget />
      <Text id={runtimeKey(description)} inject={inject} />
      <CardForm />
      <ModalButton title={button} onPress={save} />
    </Modal>
  );
});

export default CreditCardModal;
