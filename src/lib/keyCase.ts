/**
 * Matches the words of a key: capitalised or lower-case words, acronyms, ordinals and numbers. All other
 * characters are separators.
 */
const WORDS = /\d*(?:1st|2nd|3rd|(?![123])\dth)(?![a-z])|[A-Z]?[a-z]+|[A-Z]+(?![a-z])|\d+/g;

function wordsOf(key: string): string[] {
  const plain = key
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/['\u2019]/g, '');
  return (plain.match(WORDS) ?? []).map((word) => word.toLowerCase());
}

export function camelCase(key: string): string {
  return wordsOf(key)
    .map((word, index) => (index === 0 ? word : word.charAt(0).toUpperCase() + word.slice(1)))
    .join('');
}

export function snakeCase(key: string): string {
  return wordsOf(key).join('_');
}

/**
 * Converts keys at any depth. Lists become objects with their indices as keys, so `Object.values` returns the
 * items in order.
 */
function convertKeys(value: unknown, convert: (key: string) => string): unknown {
  return JSON.parse(JSON.stringify(value) ?? 'null', (_key, part) => {
    if (typeof part !== 'object' || part === null) return part;
    return Object.fromEntries(Object.entries(part).map(([key, member]) => [convert(key), member]));
  });
}

export const objectCamelCase = (value: unknown): unknown => convertKeys(value, camelCase);
/** Offered to features. */
export const objectSnakeCase = (value: unknown): unknown => convertKeys(value, snakeCase);
