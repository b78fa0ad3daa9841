import { BookIllustration } from '@/icons/BookIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { PostStore } from '../PostStore';

/** Lets a mail ask a member whose share has run out to pay. */
export async function remindMember(id: number) {
  if (await PostStore.rememberPayment(id))
    ModalStore.setStandard('RememberPaymentModal', { image: <BookIllustration /> });
}
