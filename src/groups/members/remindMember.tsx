import { BookIllustration } from '@/icons/BookIllustration';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { isStillHere } from '@/stores/isStillHere';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { PostStore } from '../PostStore';
import type { Joiner } from '../post/GroupRecord';

/** Lets a mail ask a member whose share has run out to pay. */
export async function remindMember(member: Joiner) {
  const { group } = PostStore;
  const isHere = isStillHere();
  const isSent = await group.rememberPayment(member.id);
  if (isSent && isHere()) {
    ModalStore.setStandard('RememberPaymentModal', { image: <BookIllustration /> });
    return;
  }
  // Who has gone on isn't held up there.
  if (isSent) ToastStore.success('RememberPaymentModal.title', undefined, undefined, '');
  const name = fullNameOf(member);
  ToastStore.tellAbout(isHere() ? name : `${name}, ${group.post.title}`);
}
