import { useState } from 'react';
import { latestOnly } from '@/lib/latestOnly';

const clicks = latestOnly();
let resetLastCard = () => {};

/**
 * Click handler of a card that has to load data before it can open its page. Meanwhile `isOpening` is true,
 * for a `<CardLoadingOverlay>`. Only the last click on any card counts: `isPresent` returns false after a
 * click on another card or a navigation.
 */
export function useOpenCard(open: (isPresent: () => boolean) => Promise<unknown>) {
  const [isOpening, setOpening] = useState(false);

  const press = async () => {
    if (isOpening) return;
    resetLastCard();
    const isLatest = clicks.start();
    const { pathname } = window.location;
    resetLastCard = () => setOpening(false);
    setOpening(true);
    try {
      await open(() => isLatest() && window.location.pathname === pathname);
    } catch (failure) {
      console.error(failure);
    }
    if (isLatest()) setOpening(false);
  };
  return { isOpening, press };
}
