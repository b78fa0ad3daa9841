/** Converts a text to lower case without accents, for searches: "o" finds "Österreich". */
export const plainText = (text: string): string => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
