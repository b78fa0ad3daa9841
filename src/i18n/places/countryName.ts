import { LanguageStore } from '../LanguageStore';

/** What a country of two letters is called in the language on screen. The services name it in one language only. */
export function countryName(code: string, fallback = code): string {
  try {
    return new Intl.DisplayNames(LanguageStore.l, { type: 'region', fallback: 'none' }).of(code) ?? fallback;
  } catch {
    return fallback;
  }
}
