import { LanguageStore } from '@/i18n/LanguageStore';
import { MomentStore } from '@/kit/MomentStore';
import { confirmHandler } from '@/stores/confirmHandler';
import { ModalStore } from '@/stores/ModalStore';
import { PostStore } from '../PostStore';

/** Asks for confirmation. If members have paid, the group continues until the last paid period ends. */
export function closeGroup() {
  const { group } = PostStore;
  const onPress = confirmHandler(() => group.delete(), 'EditPostModal.delete', group.post.title);

  ModalStore.setDialog('DeletePostDialog', () => {
    if (group.isClosed) return undefined;
    const activeMembers = group.joiners.filter(({ id, expired }) => id !== group.adminDetails.id && !expired);
    if (activeMembers.length === 0) return { kind: 'empty', onPress };
    const lastExpiry = activeMembers
      .flatMap(({ expiredAt }) => expiredAt ?? [])
      .sort()
      .at(-1);
    const endDate = lastExpiry
      ? MomentStore.e(lastExpiry).format('DD MMM YYYY')
      : String(LanguageStore.get('DeletePostDialog.full.lastShare'));
    const reminder = String(LanguageStore.get('DeletePostDialog.full.remember'));
    return { kind: 'full', inject: { description: [endDate, reminder] }, onPress };
  });
}
