import type { Dictionary } from '@/services/translation/dictionary';

/** Puts the texts of "./Login/en.ts" under "Login", and those of the folder "_top" at the top. */
export function byNamespace(files: Record<string, Dictionary>): Dictionary {
  const texts: Record<string, Dictionary[string]> = {};
  for (const [path, entries] of Object.entries(files)) {
    const [, namespace = ''] = path.split('/');
    if (namespace === '_top') Object.assign(texts, entries);
    else texts[namespace] = entries;
  }
  return texts;
}
