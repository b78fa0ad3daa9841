import { useEffect } from 'react';
import { CardStatus, CardStore } from '../CardStore';
import { CheckoutStore } from '../CheckoutStore';

/** Whoever comes back to the page may have changed the card in another tab or on another device. */
function lookAgain() {
  const isShown = document.visibilityState === 'visible' && CardStore.status === CardStatus.SUCCESS;
  if (isShown && !CheckoutStore.isBusy) void CardStore.get();
}

/** For a page that shows the card, or takes another one in its place. */
export function useSavedCard() {
  useEffect(() => {
    void CardStore.load();
    document.addEventListener('visibilitychange', lookAgain);
    return () => {
      document.removeEventListener('visibilitychange', lookAgain);
      CardStore.cancelChange();
    };
  }, []);
}
