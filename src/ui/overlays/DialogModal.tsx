import { observer } from 'mobx-react-lite';
import { runtimeKey } from '@/i18n/Texts';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '../buttons/ModalButton';
import { Row } from '../page/Row';
import { Text } from '../text/Text';
import { Modal } from './Modal';

/** Asks before something is done. One that can't be closed is only told. */
export const DialogModal = observer(function DialogModal() {
  const { radix, image, closable, inject, onPress } = ModalStore.dialog;
  return (
    <Modal
      target="dialog"
      title={runtimeKey(`${radix}.title`)}
      inject={inject.title}
      image={image}
      closable={closable}
      style="Modal--message"
    >
      <Text
        id={runtimeKey(`${radix}.description`)}
        inject={inject.description}
        style={`tfsb ${image ? 'tac' : 'tal'}`}
      />
      {closable ? (
        <Row style="jcsb">
          <ModalButton title="DialogModal.confirm" width="wp48" onPress={onPress} />
          <ModalButton
            title="DialogModal.cancel"
            width="wp48"
            outline
            onPress={() => ModalStore.idle('dialog')}
          />
        </Row>
      ) : (
        <ModalButton title="DialogModal.submit" onPress={onPress} />
      )}
    </Modal>
  );
});
