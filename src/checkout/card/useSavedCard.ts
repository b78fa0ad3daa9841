import { useEffect } from 'react';
import { CardStatus, CardStore } from '@/card/CardStore';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { CheckoutStore } from '../CheckoutStore';

/** Reloads the card, which may have changed in another tab or on another device. */
function reloadCard() {
  if (CardStore.status === CardStatus.SUCCESS && !CheckoutStore.isBusy) void CardStore.get();
}

export function useSavedCard() {
  useOnPageFocus(reloadCard);
  useEffect(() => {
    void CardStore.load();
    return () => CardStore.cancelChange();
  }, []);
}
