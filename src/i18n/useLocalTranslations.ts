import type { Dictionary } from '@/lib/translation/dictionary';
import type { Language } from '@/lib/translation/languages';
import { type Translation, useTranslation } from '@/lib/translation/useTranslation';

/**
 * Translations that a component defines itself, by language. Available before the app's texts have loaded.
 */
export const useLocalTranslations = (namespace: string, bundles: Record<Language, Dictionary>): Translation =>
  useTranslation(namespace, bundles);
