export const LANGUAGES = ['en', 'es', 'it', 'pt'] as const;

export type Language = (typeof LANGUAGES)[number];

/** The pseudo-language "xx" shows keys instead of texts, in development only. */
export const isKeyLanguage = (code: string | undefined): boolean => import.meta.env.DEV && code === 'xx';

/** Language of the texts for a language code: Spanish for Catalan, English for unsupported languages. */
export function textLanguage(code: string | undefined): Language {
  if (code === 'ca') return 'es';
  return LANGUAGES.find((language) => language === code) ?? 'en';
}

/**
 * Language for everything on screen: texts, numbers, dates and country names. Resolve the user's language
 * code with this function once, so that no screen mixes languages.
 */
export const screenLanguage = (code: string): string => (isKeyLanguage(code) ? code : textLanguage(code));
