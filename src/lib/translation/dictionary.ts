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

function merge(base: TextEntry | undefined, overrides: TextEntry): TextEntry {
  if (typeof base !== 'object' || typeof overrides !== 'object') return overrides;
  if (Array.isArray(overrides))
    return Array.isArray(base) ? [...overrides, ...base.slice(overrides.length)] : overrides;
  const merged: Record<string, TextEntry> = { ...(base as Dictionary) };
  for (const [name, entry] of Object.entries(overrides)) merged[name] = merge(merged[name], entry);
  return merged;
}

/** Merges dictionaries at all levels. The last text of a key wins, even if it is empty. */
export function mergeTexts(...dictionaries: Dictionary[]): Dictionary {
  return dictionaries.reduce((merged, dictionary) => merge(merged, dictionary) as Dictionary, {});
}
