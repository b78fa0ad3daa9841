/** Converts a text to lower case without accents, for searches: "o" finds "Österreich". */
export const normaliseForSearch = (text: string): string =>
  text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
