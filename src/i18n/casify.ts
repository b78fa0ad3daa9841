export type Casing = 'start' | 'upper' | 'camel' | 'snake' | 'kebab' | 'lower' | '';

const capitalise = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** Splits at white space, punctuation and changes of case. Removes apostrophes and accents. */
function wordsOf(text: string): string[] {
  return text
    .normalize('NFD')
    .replace(/(\p{Script=Latin})\p{M}+/gu, '$1')
    .normalize('NFC')
    .replace(/['’]/g, '')
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .replace(/(\p{Lu})(\p{Lu}\p{Ll})/gu, '$1 $2')
    .split(/[\s\p{P}$£+<=>^`|~]+/u)
    .filter(Boolean);
}

/** Converts a text to a casing. Returns an empty string for other types. */
export function casify(text: unknown, casing: Casing = ''): string {
  if (typeof text !== 'string') return '';
  switch (casing) {
    case 'start':
      return wordsOf(text).map(capitalise).join(' ');
    case 'upper':
      return text.toUpperCase();
    case 'lower':
      return text.toLowerCase();
    case 'camel':
      return wordsOf(text)
        .map((word, index) => (index === 0 ? word.toLowerCase() : capitalise(word.toLowerCase())))
        .join('');
    case 'snake':
      return wordsOf(text).join('_').toLowerCase();
    case 'kebab':
      return wordsOf(text).join('-').toLowerCase();
    default:
      return text;
  }
}
