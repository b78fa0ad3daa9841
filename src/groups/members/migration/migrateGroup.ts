import { fullNameOf } from '@/kit/people/fullNameOf';
import type { PostMember } from '@/services/groups/Group';
import { ModalStore } from '@/stores/ModalStore';
import { MigrationStore } from './MigrationStore';

/** Moves the group with its chosen members. Whether the others may lose their slot is asked first. */
export async function migrateGroup(people: readonly PostMember[]) {
  const { members, hasTooMany, migrate } = MigrationStore;
  const leftOut = people.filter(({ id }) => !members.includes(id));
  if (leftOut.length === 0 || hasTooMany) return migrate();
  ModalStore.setDialog('MigrateNetflix.LeaveOut', {
    inject: { description: [leftOut.map(fullNameOf).join(', ')] },
    onPress: async () => {
      const dialog = ModalStore.opened('dialog');
      await migrate();
      dialog.success();
    },
  });
}
