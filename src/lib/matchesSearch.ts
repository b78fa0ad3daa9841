import { normaliseForSearch } from './normaliseForSearch';

/** Whether a text contains all words of a query, in any order: some people type the surname first. */
export function matchesSearch(text: string, query: string): boolean {
  const plainText = normaliseForSearch(text);
  return normaliseForSearch(query)
    .split(/\s+/)
    .every((word) => plainText.includes(word));
}
