import { reloadToNewVersion } from '@/device/serviceWorker';
import { ToolsIllustration } from '@/icons/ToolsIllustration';
import { ModalButton } from '../buttons/ModalButton';
import { Text } from '../text/Text';
import { Modal } from './Modal';

/** Stays over every screen until the page is loaded anew, in the published version. */
export function VersionModal() {
  return (
    <Modal target="version" title="VersionModal.title" image={<ToolsIllustration />}>
      <Text id="VersionModal.description" style={{ textAlign: 'center' }} />
      <ModalButton title="VersionModal.button" onPress={reloadToNewVersion} />
    </Modal>
  );
}
