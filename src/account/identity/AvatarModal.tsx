import { observer } from 'mobx-react-lite';
import { useAction } from '@/kit/buttons/useAction';
import { defaultAvatar, pictureUrl } from '@/kit/pictures/pictureUrl';
import { ModalStore } from '@/stores/ModalStore';
import { pickPictureWithToasts } from '@/stores/pickPictureWithToasts';
import { UserStore } from '@/stores/UserStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { changeAvatar, deleteAvatar } from './ownPicture';

async function upload() {
  // Read before closing, which resets the callback.
  const { callback } = ModalStore;
  ModalStore.idle('avatar');
  const picture = await pickPictureWithToasts('ModalAvatar.change');
  if (picture && (await changeAvatar(picture))) callback();
}

async function remove() {
  const modal = ModalStore.opened('avatar');
  if (await deleteAvatar()) modal.idle();
}

const AvatarModal = observer(function AvatarModal() {
  const removal = useAction(remove);
  const picture = pictureUrl(UserStore.user.image);
  return (
    <Modal target="avatar" title="ModalAvatar.title" closable>
      <Text id="ModalAvatar.description" />
      <div className="Modal--buttons">
        <ModalButton title="ModalAvatar.upload" disabled={removal.isBusy} onPress={upload} />
        {picture && picture !== defaultAvatar && (
          <ModalButton title="ModalAvatar.remove" outline busy={removal.isBusy} onPress={removal.run} />
        )}
      </div>
    </Modal>
  );
});

export default AvatarModal;
