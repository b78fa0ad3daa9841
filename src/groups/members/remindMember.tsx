import { BookIllustration } from '@/icons/BookIllustration';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { PostStore } from '../PostStore';
import type { Joiner } from '../post/GroupRecord';

/** Lets a mail ask a member whose share has run out to pay. */
export async function remindMember(member: Joiner) {
  const { group } = PostStore;
  if (!(await group.rememberPayment(member.id))) ToastStore.tellAbout(fullNameOf(member));
  // Who has gone on to another group isn't held up there.
  else if (group === PostStore.group)
    ModalStore.setStandard('RememberPaymentModal', { image: <BookIllustration /> });
}
