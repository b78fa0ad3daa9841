import { observer } from 'mobx-react-lite';
import { AppShellStore } from '@/stores/AppShellStore';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { PermissionBox } from './PermissionBox';

/** Opens beside the browser's permission dialog and explains the benefits of notifications. */
const PushTutorial = observer(function PushTutorial() {
  return (
    <Modal target="pushTutorial" title="PushTutorial.title" closable>
      <p style={{ color: 'var(--text-soft)', fontWeight: 600 }}>
        <Text id={AppShellStore.desktop ? 'PushTutorial.description' : 'PushTutorial.onPhone'} />
      </p>
      <PermissionBox />
    </Modal>
  );
});

export default PushTutorial;
