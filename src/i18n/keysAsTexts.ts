import type { Dictionary, TextEntry } from '@/lib/translation/dictionary';

function replaceByKeys(entry: TextEntry, key: string): TextEntry {
  if (typeof entry === 'string') return key;
  if (Array.isArray(entry)) return entry.map((_, index) => `${key}.${index}`);
  return Object.fromEntries(
    // The codes of option lists are sent to the API, so they stay.
    Object.entries(entry).map(([name, inner]) => [
      name,
      name === 'output' ? inner : replaceByKeys(inner, key ? `${key}.${name}` : name),
    ]),
  );
}

/**
 * Replaces each text by its key, for the development language "xx". Hard-coded texts then stand out on the
 * screen.
 */
export const keysAsTexts = (texts: Dictionary): Dictionary => replaceByKeys(texts, '') as Dictionary;
