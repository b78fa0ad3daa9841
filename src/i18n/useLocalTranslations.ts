import type { Dictionary } from '@/lib/translation/dictionary';
import type { Language } from '@/lib/translation/languages';
import { type Translation, useTranslation } from '@/lib/translation/useTranslation';

/** The texts that a component carries itself, by language; they don't wait for the app's bundles. */
export const useLocalTranslations = (namespace: string, bundles: Record<Language, Dictionary>): Translation =>
  useTranslation(namespace, bundles);
