import type { Dictionary } from '@/lib/translation/dictionary';
import type { Language } from '@/lib/translation/languages';
import { type Translation, useTranslation } from '@/lib/translation/useTranslation';

/** The texts that a component brings along, by language. */
export type OwnTexts = Record<Language, Dictionary>;

/** The texts of a component that brings its own. Where the app already has some under that name, those count. */
export const useNamespacedTranslation = (namespace: string, bundles: OwnTexts): Translation =>
  useTranslation(namespace, bundles);
