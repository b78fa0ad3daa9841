import { observer } from 'mobx-react-lite';
import { translate } from '@/i18n/Translate';
import { CoverTiles } from '@/kit/pictures/CoverTiles';
import { hasFixedCover } from '@/stores/hasFixedCover';
import { ModalStore } from '@/stores/ModalStore';
import { pickPictureWithToasts } from '@/stores/pickPictureWithToasts';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { CreateStore } from '../CreateStore';

async function upload() {
  const modal = ModalStore.opened('uploadCover');
  const picture = await pickPictureWithToasts('ServiceForm.uploadCover');
  // The user may have closed the modal meanwhile.
  if (!picture || !modal.isOpen()) return;
  CreateStore.uploadCover(picture);
  modal.success();
}

function choose(link: string) {
  CreateStore.uploadCover({ link });
  ModalStore.success('uploadCover');
}

const UploadCoverModal = observer(function UploadCoverModal() {
  const { _covers, image, groupTag } = CreateStore;
  const isFixed = hasFixedCover(groupTag);
  return (
    <Modal target="uploadCover" title="UploadCoverModal.title" closable>
      {!isFixed && (
        <>
          <Text id="UploadCoverModal.description" />
          <ModalButton title="UploadCoverModal.button" icon="md-camera" onPress={upload} />
        </>
      )}
      {_covers.length > 0 && (
        <>
          <Text id={isFixed ? 'UploadCoverModal.precompiledNoImage' : 'UploadCoverModal.precompiled'} />
          <CoverTiles
            covers={_covers}
            chosen={image.link}
            nameOf={(number) => translate('UploadCoverModal.cover', { number })}
            onChoose={choose}
          />
        </>
      )}
    </Modal>
  );
});

export default UploadCoverModal;
