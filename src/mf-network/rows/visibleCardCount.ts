/** In px. */
const CARD_WIDTH = 256;

/** Number of cards that a row shows before it is scrolled. */
export const visibleCardCount = (): number => Math.ceil(window.innerWidth / CARD_WIDTH);
