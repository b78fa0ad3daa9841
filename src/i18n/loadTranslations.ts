import { type Dictionary, mergeTexts } from '@/lib/translation/dictionary';
import { textLanguage } from '@/lib/translation/languages';
import firstTexts from './firstTexts';
import { type OptionLabels, optionLists } from './optionLists';
import appTexts from './texts';

/** Loads all texts of a feature for any language code, with a fallback for unsupported ones. */
export type TranslationLoader = (language: string) => Promise<Dictionary>;

const optionLabels = import.meta.glob<OptionLabels>('./*.ts', {
  base: './options',
  import: 'default',
});

async function loadOptionLists(code: string): Promise<Dictionary> {
  const labels = await optionLabels[`./${textLanguage(code)}.ts`]?.();
  return labels ? optionLists(labels) : {};
}

export const loadTranslations = async (code: string): Promise<Dictionary> =>
  mergeTexts(...(await Promise.all([firstTexts(code), appTexts(code), loadOptionLists(code)])));

/** Loads the texts of the first screens only, for a faster start. */
export const loadStartTexts: TranslationLoader = firstTexts;
