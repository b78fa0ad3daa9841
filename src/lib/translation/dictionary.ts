export interface Dictionary {
  readonly [name: string]: TextEntry;
}

export type TextEntry = string | readonly string[] | Dictionary;

/**
 * Finds the entry of a dotted key. A name in the key can contain dots itself, such as a whole server message.
 */
export function entryAt(entry: TextEntry | undefined, key: string): TextEntry | undefined {
  if (typeof entry !== 'object') return undefined;
  const group = entry as Dictionary;
  if (Object.hasOwn(group, key)) return group[key];
  const dot = key.indexOf('.');
  const name = key.slice(0, dot);
  return dot > 0 && Object.hasOwn(group, name) ? entryAt(group[name], key.slice(dot + 1)) : undefined;
}

export function textAt(dictionary: Dictionary | undefined, key: string): string | undefined {
  const entry = entryAt(dictionary, key);
  return typeof entry === 'string' ? entry : undefined;
}

function merge(under: TextEntry | undefined, over: TextEntry): TextEntry {
  if (typeof under !== 'object' || typeof over !== 'object') return over;
  if (Array.isArray(over)) return Array.isArray(under) ? [...over, ...under.slice(over.length)] : over;
  const merged: Record<string, TextEntry> = { ...(under as Dictionary) };
  for (const [name, entry] of Object.entries(over)) merged[name] = merge(merged[name], entry);
  return merged;
}

/** Merges dictionaries at all levels. The last text of a key wins, even if it is empty. */
export function mergeTexts(...dictionaries: Dictionary[]): Dictionary {
  return dictionaries.reduce((under, over) => merge(under, over) as Dictionary, {});
}
