/** Letters that Unicode doesn't split into a plain letter and an accent. */
const plainLetters: Record<string, string> = { æ: 'ae', œ: 'oe', ß: 'ss', đ: 'd', ı: 'i', ł: 'l', ø: 'o' };

/** Converts a text to lower case without accents, for searches: "o" finds "Österreich". */
export const normaliseForSearch = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replace(/\P{ASCII}/gu, (letter) => plainLetters[letter] ?? letter);
