import { observer } from 'mobx-react-lite';
import { AppShellStore } from '@/stores/AppShellStore';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { PermissionBox } from './PermissionBox';

/** Stands beside the browser's question about notifications, and says what the answer is good for. */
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
