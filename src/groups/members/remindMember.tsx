import { BookIllustration } from '@/icons/BookIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { PostStore } from '../PostStore';

/** Lets a mail ask a member whose share has run out to pay. */
export async function remindMember(id: number) {
  const { group } = PostStore;
  // Who has gone on to another group isn't held up there.
  if ((await group.rememberPayment(id)) && group === PostStore.group)
    ModalStore.setStandard('RememberPaymentModal', { image: <BookIllustration /> });
}
