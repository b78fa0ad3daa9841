/** A text as searches compare it: without accents, and alike in small letters and capitals. */
const plainText = (text: string): string => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** Whether a text holds every word that somebody typed. */
export const matches = (text: string, typed: string | undefined): boolean => {
  const plain = plainText(text);
  return plainText(typed ?? '')
    .split(/\s+/)
    .every((word) => plain.includes(word));
};
