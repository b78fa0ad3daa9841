import { CardStore } from '@/card/CardStore';
import { confirming } from '@/stores/confirming';
import { ModalStore } from '@/stores/ModalStore';

/** Asks about the card that is saved now: another tab may have changed it. */
export function removeCard() {
  const onPress = confirming(CardStore.remove, 'CreditCard.remove');
  ModalStore.setDialog('RemoveCardDialog', () => {
    const { card, expDate, isDetachable } = CardStore;
    const description = [`•••• ${card?.last4}${expDate && ` (${expDate})`}`];
    return isDetachable ? { inject: { description }, onPress } : undefined;
  });
}
