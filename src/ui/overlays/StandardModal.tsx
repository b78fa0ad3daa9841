import { observer } from 'mobx-react-lite';
import { runtimeKey } from '@/i18n/Texts';
import { ModalStore } from '@/stores/ModalStore';
import { ModalButton } from '../buttons/ModalButton';
import { Text } from '../text/Text';
import { Modal } from './Modal';

/** The message that any screen can open: a text or content of its own, and one button. */
export const StandardModal = observer(function StandardModal() {
  const { standard } = ModalStore;
  const align = standard.align || (standard.image ? 'tac' : 'tal');
  return (
    <Modal
      target="standard"
      title={runtimeKey(standard.title)}
      inject={standard.inject.title}
      image={standard.image}
      closable={standard.closable}
      width={standard.width}
      zIndex={standard.zIndex}
      style="Modal--message"
    >
      {standard.children ?? (
        <Text
          id={runtimeKey(standard.description)}
          inject={standard.inject.description}
          link={standard.link}
          style={align}
        />
      )}
      <ModalButton
        title={runtimeKey(standard.button)}
        inject={standard.inject.button}
        color={standard.buttonColor}
        disabled={standard.isButtonDisabled}
        onPress={standard.onPress}
      />
    </Modal>
  );
});
