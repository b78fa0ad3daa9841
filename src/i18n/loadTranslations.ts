import { type Dictionary, mergeTexts } from '@/lib/translation/dictionary';
import { textLanguage } from '@/lib/translation/languages';
import firstTexts from './firstTexts';
import { type OptionLabels, optionLists } from './optionLists';
import appTexts from './texts';

/** Gives all texts of a feature in the language that serves a code, for every code. */
export type Loader = (language: string) => Promise<Dictionary>;

const optionLabels = import.meta.glob<OptionLabels>('./*.ts', {
  base: './options',
  import: 'default',
});

async function loadOptionLists(code: string): Promise<Dictionary> {
  const labels = await optionLabels[`./${textLanguage(code)}.ts`]?.();
  return labels ? optionLists(labels) : {};
}

/** The texts that every screen may show, in the language that serves a code, the option lists among them. */
export const loadTranslations = async (code: string): Promise<Dictionary> =>
  mergeTexts(...(await Promise.all([firstTexts(code), appTexts(code), loadOptionLists(code)])));

/** The texts that the first screens need: a small part of all, so that a visitor waits less. */
export const loadStartTexts: Loader = firstTexts;
