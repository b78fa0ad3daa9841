import type { KeysOf } from '@/lib/translation/KeysOf';
import type { TextOptions, TranslationInstance } from '@/lib/translation/TranslationInstance';
import { useTranslation } from '@/lib/translation/useTranslation';
import type en from './texts/en';

export type TextKey = KeysOf<typeof en>;

interface AuthTexts {
  t: (key: TextKey, options?: TextOptions) => string;
  i18n: TranslationInstance;
}

/** The texts of the account access. A key that has none in English is a type error. */
export const useTexts: () => AuthTexts = useTranslation;
