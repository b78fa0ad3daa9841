import { trackPresence } from '@/device/trackPresence';
import { BookIllustration } from '@/icons/BookIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { PostStore } from '../PostStore';

/** Reminds a member with an expired share to pay. */
export async function remindMember(memberId: number) {
  const isPresent = trackPresence();
  if ((await PostStore.rememberPayment(memberId)) && isPresent())
    ModalStore.setStandard('RememberPaymentModal', { image: <BookIllustration /> });
}
