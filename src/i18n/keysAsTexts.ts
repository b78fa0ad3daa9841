import type { Dictionary, TextEntry } from '@/lib/translation/dictionary';

function keyed(entry: TextEntry, key: string): TextEntry {
  if (typeof entry === 'string') return key;
  if (Array.isArray(entry)) return entry.map((_, index) => `${key}.${index}`);
  return Object.fromEntries(
    // The codes of the option lists are sent to services and stay.
    Object.entries(entry).map(([name, inner]) => [
      name,
      name === 'output' ? inner : keyed(inner, key ? `${key}.${name}` : name),
    ]),
  );
}

/** The texts of the made-up language "xx": a text that is written into a screen by hand is seen at once beside them. */
export const keysAsTexts = (texts: Dictionary): Dictionary => keyed(texts, '') as Dictionary;
