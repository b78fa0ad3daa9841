import { observer } from 'mobx-react-lite';
import { runtimeKey } from '@/i18n/Texts';
import { useAction } from '@/kit/buttons/useAction';
import { LockableFields } from '@/kit/fields/LockableFields';
import { ModalStore } from '@/stores/ModalStore';
import { LinkButton } from '../buttons/LinkButton';
import { ModalButton } from '../buttons/ModalButton';
import { Text } from '../text/Text';
import { Modal } from './Modal';

/** Modal with a text or custom content and one button, opened with `ModalStore.setStandard`. */
const StandardModal = observer(function StandardModal() {
  const { standard } = ModalStore;
  const pressing = useAction(standard.onPress);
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
      <LockableFields isLocked={pressing.isBusy}>
        {standard.children ?? (
          <Text
            id={runtimeKey(standard.description)}
            inject={standard.inject.description}
            link={standard.link}
            style={{ textAlign: standard.align ?? (standard.image ? 'center' : 'start') }}
          />
        )}
      </LockableFields>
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
          busy={pressing.isBusy}
          onPress={pressing.run}
        />
      )}
    </Modal>
  );
});

export default StandardModal;
