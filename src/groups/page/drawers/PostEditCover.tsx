import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { trackPresence } from '@/device/trackPresence';
import { translate } from '@/i18n/Translate';
import { useAction } from '@/kit/buttons/useAction';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { CoverTiles } from '@/kit/pictures/CoverTiles';
import { lazySettings } from '@/services/lazySettings';
import { remoteSettings } from '@/services/remoteSettings';
import { pickPictureWithToasts } from '@/stores/pickPictureWithToasts';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../../PostStore';

interface DrawerProps {
  open: boolean;
  setOpen: (isOpen: boolean) => void;
}

const covers = remoteSettings.json<string[]>(lazySettings, 'COVERS', []);

/** Mounted each time the drawer opens, which resets the selection. */
const CoverChoice = observer(function CoverChoice({ setOpen }: Pick<DrawerProps, 'setOpen'>) {
  const [chosenCover, setChosenCover] = useState<string>();
  const selectedCover = chosenCover ?? PostStore.settings.file?.link ?? '';

  const upload = useAction(async () => {
    const { group } = PostStore;
    const isPresent = trackPresence();
    const picture = await pickPictureWithToasts('ServiceForm.uploadCover');
    if (!picture || !isPresent()) return;
    group.set('settings.file', picture);
    setOpen(false);
  });
  const confirm = () => {
    if (chosenCover) PostStore.set('settings.file', { link: chosenCover });
    setOpen(false);
  };

  return (
    <>
      <h2>
        <Text id="PostEditCover.title" />
      </h2>
      <Text id="PostEditCover.description" />
      <ModalButton
        title="PostEditCover.upload"
        outline
        icon="md-camera"
        busy={upload.isBusy}
        onPress={upload.run}
      />
      <CoverTiles
        covers={covers}
        chosen={selectedCover}
        nameOf={(number) => translate('PostEditCover.cover', { number })}
        onChoose={setChosenCover}
      />
      <ModalButton
        title="PostEditCover.confirm"
        disabled={!selectedCover || upload.isBusy}
        onPress={confirm}
      />
      <ModalButton title="PostEditCover.cancel" outline onPress={() => setOpen(false)} />
    </>
  );
});

/** Drawer to choose a cover, which is saved later with the group's other settings. */
export const PostEditCover = ({ open, setOpen }: DrawerProps) => (
  <ResponsiveDialog open={open} onClose={() => setOpen(false)}>
    <CoverChoice setOpen={setOpen} />
  </ResponsiveDialog>
);
