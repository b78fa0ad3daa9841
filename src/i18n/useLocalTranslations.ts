import type { Dictionary } from '@/services/translation/dictionary';
import type { Language } from '@/services/translation/languages';
import { type Translation, useTranslation } from '@/services/translation/useTranslation';

/** The texts that a component carries itself, by language; they don't wait for the app's bundles. */
export const useLocalTranslations = (namespace: string, bundles: Record<Language, Dictionary>): Translation =>
  useTranslation(namespace, bundles);
