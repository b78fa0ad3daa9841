import { whileThere } from '@/device/whileThere';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { isStillAsked } from '@/stores/confirming';
import { ModalStore } from '@/stores/ModalStore';
import { MigrationStore } from './MigrationStore';

/** Moves the group with its chosen members. Whether the others may lose their slot is asked first. */
export async function migrateGroup() {
  const { loadPeople, migrate } = MigrationStore;
  const isWanted = whileThere();
  // Somebody may have joined since the list was opened.
  if (!(await loadPeople()) || !isWanted()) return;
  const namesLeftOut = () => MigrationStore.leftOut.map(fullNameOf).join(', ');
  if (!namesLeftOut() || MigrationStore.hasTooMany) {
    await migrate();
    return;
  }
  const onPress = async () => {
    const dialog = ModalStore.opened('dialog');
    if (!(await isStillAsked(loadPeople))) return;
    await migrate();
    dialog.success();
  };
  ModalStore.setDialog('MigrateNetflix.LeaveOut', () => {
    const names = namesLeftOut();
    return names ? { inject: { description: [names] }, onPress } : undefined;
  });
}
