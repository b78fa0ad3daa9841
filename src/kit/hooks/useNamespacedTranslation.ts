import type { Dictionary } from '@/lib/translation/dictionary';
import type { Language } from '@/lib/translation/languages';
import { type Translation, useTranslation } from '@/lib/translation/useTranslation';

export type OwnTexts = Record<Language, Dictionary>;

/**
 * Translations of a component that brings its own texts. Texts that the app already has in the namespace take
 * precedence.
 */
export const useNamespacedTranslation = (namespace: string, bundles: OwnTexts): Translation =>
  useTranslation(namespace, bundles);
