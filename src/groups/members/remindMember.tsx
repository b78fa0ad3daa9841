import { BookIllustration } from '@/icons/BookIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { PostStore } from '../PostStore';

/** Asks a member whose share has run out to pay. */
export async function remindMember(memberId: number) {
  if (await PostStore.rememberPayment(memberId))
    ModalStore.setStandard('RememberPaymentModal', { image: <BookIllustration /> });
}
