/** In pixels. */
const CARD_WIDTH = 256;

/** So many cards of a row are in sight before anybody moves it. */
export const visibleCardCount = (): number => Math.ceil(window.innerWidth / CARD_WIDTH);
