import { CardStore } from '@/card/CardStore';
import { trackPresence } from '@/device/trackPresence';
import { withTimeout } from '@/lib/withTimeout';
import { confirmHandler } from '@/stores/confirmHandler';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';

/** Another device may have put another card in the place of the one that is named. While nobody can say, it is removed. */
async function removeNamed(): Promise<boolean> {
  const isWanted = trackPresence();
  const { face } = CardStore;
  await withTimeout(CardStore.get());
  if (!isWanted()) return false;
  if (!CardStore.isSaved || CardStore.face === face) return CardStore.remove();
  ToastStore.warn('Info.PostPayment.cardChanged');
  return false;
}

/** Asks about the card that is saved now: another tab may have changed it. */
export function removeCard() {
  const onPress = confirmHandler(removeNamed, 'CreditCard.remove');
  ModalStore.setDialog('RemoveCardDialog', () => {
    const { card, expDate, isDetachable } = CardStore;
    const description = [`•••• ${card?.last4}${expDate && ` (${expDate})`}`];
    return isDetachable ? { inject: { description }, onPress } : undefined;
  });
}
