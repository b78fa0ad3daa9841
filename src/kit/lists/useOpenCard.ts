import { useState } from 'react';
import { latestOnly } from '@/lib/latestOnly';

const presses = latestOnly();
/** Lets the card that was pressed last look as before. */
let rest = () => {};

/**
 * A card whose press has to wait for an answer before it leads anywhere. It says at once that it was pressed
 * (`<CardLoadingOverlay>`), and the last press on any card counts: `isWanted` tells whether that is still this one, and its page the
 * one on screen.
 */
export function useOpenCard(open: (isWanted: () => boolean) => Promise<unknown>) {
  const [isOpening, setOpening] = useState(false);

  const press = async () => {
    if (isOpening) return;
    rest();
    const isLatest = presses.start();
    const { pathname } = window.location;
    rest = () => setOpening(false);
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
