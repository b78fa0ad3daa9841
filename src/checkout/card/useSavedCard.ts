import { useEffect } from 'react';
import { CardStatus, CardStore } from '@/card/CardStore';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { CheckoutStore } from '../CheckoutStore';

/** Whoever comes back to the page may have changed the card in another tab or on another device. */
function lookAgain() {
  if (CardStore.status === CardStatus.SUCCESS && !CheckoutStore.isBusy) void CardStore.get();
}

/** For a page that shows the card, or takes another one in its place. */
export function useSavedCard() {
  useOnPageFocus(lookAgain);
  useEffect(() => {
    void CardStore.load();
    return () => CardStore.cancelChange();
  }, []);
}
