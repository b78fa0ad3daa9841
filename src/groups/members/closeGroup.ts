import { LanguageStore } from '@/i18n/LanguageStore';
import { MomentStore } from '@/kit/MomentStore';
import { confirming } from '@/stores/confirming';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { PostStore } from '../PostStore';

/** Asks the owner. A group whose members have paid goes on until the last share has run out. */
export function closeGroup() {
  const { group } = PostStore;
  const { joiners, adminDetails } = group;
  const close = async () => (await group.delete()) || ToastStore.error('EditPostModal.delete');
  const members = joiners.filter(({ id }) => id !== adminDetails.id);
  const paidUntil = members.flatMap(({ expired, expiredAt }) => (!expired && expiredAt ? [expiredAt] : []));
  const last = paidUntil.sort().at(-1);
  const end = last ? MomentStore.e(last).format('DD MMM YYYY') : '';
  const isEmpty = members.every(({ expired }) => expired);
  ModalStore.setDialog(isEmpty ? 'DeletePostDialog.empty' : 'DeletePostDialog.full', {
    inject: isEmpty
      ? {}
      : { description: [end, String(LanguageStore.get('DeletePostDialog.full.remember'))] },
    onPress: confirming(close, 'EditPostModal.delete', group.post.title),
  });
}
