import { CardStore } from '@/card/CardStore';
import { trackPresence } from '@/device/trackPresence';
import { withTimeout } from '@/lib/withTimeout';
import { confirmHandler } from '@/stores/confirmHandler';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';

/** Removes the card, unless it was replaced on another device. If the check fails, removes it anyway. */
async function removeIfUnchanged(): Promise<boolean> {
  const isPresent = trackPresence();
  const { face } = CardStore;
  await withTimeout(CardStore.get());
  if (!isPresent()) return false;
  if (!CardStore.isSaved || CardStore.face === face) return CardStore.remove();
  ToastStore.warn('Info.PostPayment.cardChanged');
  return false;
}

/** Opens the confirmation dialog. Its content follows the saved card, which may change in another tab. */
export function removeCard() {
  const onPress = confirmHandler(removeIfUnchanged, 'CreditCard.remove');
  ModalStore.setDialog('RemoveCardDialog', () => {
    const { card, expDate, isDetachable } = CardStore;
    const description = [`•••• ${card?.last4}${expDate && ` (${expDate})`}`];
    return isDetachable ? { inject: { description }, onPress } : undefined;
  });
}
