/** Normalizes a text for searches: lower case, without accents. */
const plainText = (text: string): string => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** True if the text contains every word of the query. */
export const matches = (text: string, query: string | undefined): boolean => {
  const plain = plainText(text);
  return plainText(query ?? '')
    .split(/\s+/)
    .every((word) => plain.includes(word));
};
