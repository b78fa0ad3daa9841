import { fullNameOf } from '@/kit/people/fullNameOf';
import { ModalStore } from '@/stores/ModalStore';
import { MigrationStore } from './MigrationStore';

/**
 * Asks for confirmation if members lose their slot. Not if too many are selected, as `migrate` then only
 * shows an error.
 */
export async function migrateGroup() {
  const { leftOut, hasTooMany, migrate } = MigrationStore;
  if (leftOut.length === 0 || hasTooMany) {
    await migrate();
    return;
  }
  const onPress = async () => {
    const dialog = ModalStore.opened('dialog');
    await migrate();
    dialog.success();
  };
  ModalStore.setDialog('MigrateNetflix.LeaveOut', {
    inject: { description: [leftOut.map(fullNameOf).join(', ')] },
    onPress,
  });
}
