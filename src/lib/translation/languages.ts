export const LANGUAGES = ['en', 'es', 'it', 'pt'] as const;

export type Language = (typeof LANGUAGES)[number];

/** The made-up language of development shows keys in place of texts. */
export const isKeyLanguage = (code: string | undefined): boolean => import.meta.env.DEV && code === 'xx';

/** The language whose texts serve a code: Spanish for Catalan, English for every code that has no texts. */
export function textLanguage(code: string | undefined): Language {
  if (code === 'ca') return 'es';
  return LANGUAGES.find((language) => language === code) ?? 'en';
}

/**
 * The language in which somebody who asked for a code gets everything: texts, numbers, dates and names of countries, so
 * that no screen mixes two. Whoever shows texts resolves a code here once, and all others read what came of it. A
 * micro-frontend that has fewer languages than the app shows English everywhere in its place.
 */
export const screenLanguage = (code: string): string => (isKeyLanguage(code) ? code : textLanguage(code));
