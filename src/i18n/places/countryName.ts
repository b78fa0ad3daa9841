import { LanguageStore } from '../LanguageStore';

/** To make them takes longer than to ask them for all countries. */
let latest: { language: string; names: Intl.DisplayNames } | undefined;

function namesIn(language: string): Intl.DisplayNames {
  if (latest?.language !== language) {
    // Our Portuguese is that of Portugal; the browser's is Brazil's unless it is told.
    const locale = language === 'pt' ? 'pt-PT' : language;
    latest = { language, names: new Intl.DisplayNames(locale, { type: 'region', fallback: 'none' }) };
  }
  return latest.names;
}

/** What a country of two letters is called in the language on screen. The services name it in one language only. */
export function countryName(code: string, fallback = code): string {
  try {
    return namesIn(LanguageStore.l ?? 'en').of(code) ?? fallback;
  } catch {
    return fallback;
  }
}
