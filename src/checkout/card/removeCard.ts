import { CardStore } from '@/card/CardStore';
import { confirming } from '@/stores/confirming';
import { ModalStore } from '@/stores/ModalStore';

/** Whether the service has said which card there is, or that there is none any more. */
const renew = async () => (await CardStore.get()) || !CardStore.isSaved;

/** Asks about the card that is saved now: another tab may have changed it. */
export function removeCard() {
  const onPress = confirming(CardStore.remove, 'CreditCard.remove', '', renew);
  ModalStore.setDialog('RemoveCardDialog', () => {
    const { card, expDate, isDetachable } = CardStore;
    const description = [`•••• ${card?.last4}${expDate && ` (${expDate})`}`];
    return isDetachable ? { inject: { description }, onPress } : undefined;
  });
}
