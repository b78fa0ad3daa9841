export const LANGUAGES = ['en', 'es', 'it', 'pt'] as const;

export type Language = (typeof LANGUAGES)[number];

/** The language whose texts serve a code: Spanish for Catalan, English for every code that has no texts. */
export function textLanguage(code: string | undefined): Language {
  if (code === 'ca') return 'es';
  return LANGUAGES.find((language) => language === code) ?? 'en';
}
