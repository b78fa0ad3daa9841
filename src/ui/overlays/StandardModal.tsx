import { observer } from 'mobx-react-lite';
import { runtimeKey } from '@/i18n/Texts';
import { ModalStore } from '@/stores/ModalStore';
import { LinkButton } from '../buttons/LinkButton';
import { ModalButton } from '../buttons/ModalButton';
import { Text } from '../text/Text';
import { Modal } from './Modal';

/** Modal with a text or custom content and one button, opened with `ModalStore.setStandard`. */
export const StandardModal = observer(function StandardModal() {
  const { standard } = ModalStore;
  return (
    <Modal
      target="standard"
      title={runtimeKey(standard.title)}
      inject={standard.inject.title}
      announcedText={JSON.stringify([standard.title, standard.description, standard.inject])}
      image={standard.image}
      closable={standard.closable}
      width={standard.width}
    >
      {standard.children ?? (
        <Text
          id={runtimeKey(standard.description)}
          inject={standard.inject.description}
          link={standard.link}
          style={{ textAlign: standard.align ?? (standard.image ? 'center' : 'start') }}
        />
      )}
      {standard.opens ? (
        <LinkButton
          title={runtimeKey(standard.button)}
          href={standard.opens}
          onPress={() => ModalStore.success('standard')}
        />
      ) : (
        <ModalButton
          title={runtimeKey(standard.button)}
          inject={standard.inject.button}
          color={standard.buttonColor}
          disabled={standard.isButtonDisabled}
          onPress={standard.onPress}
        />
      )}
    </Modal>
  );
});
