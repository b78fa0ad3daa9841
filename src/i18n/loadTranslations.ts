import { type Dictionary, mergeTexts } from '@/lib/translation/dictionary';
import { textLanguage } from '@/lib/translation/languages';
import { bundleTexts, type TextFiles } from './bundleTexts';
import { type OptionLabels, optionLists } from './optionLists';
import appTexts from './texts';

/** Gives all texts of a feature in the language that serves a code, for every code. */
export type Loader = (language: string) => Promise<Dictionary>;

type Bundles<Content> = Record<string, () => Promise<Content>>;

const startTexts: Bundles<TextFiles> = import.meta.glob<TextFiles>('./start.*.ts', {
  base: './bundles',
  import: 'default',
});
const optionLabels: Bundles<OptionLabels> = import.meta.glob<OptionLabels>('./*.ts', {
  base: './options',
  import: 'default',
});

function load<Content>(bundles: Bundles<Content>, name: string): Promise<Content> {
  const bundle = bundles[`./${name}.ts`];
  return bundle ? bundle() : Promise.reject(new Error(`There is no bundle "${name}"`));
}

/** The texts that every screen may show, in the language that serves a code, the option lists among them. */
export async function loadTranslations(code: string): Promise<Dictionary> {
  const [texts, labels] = await Promise.all([appTexts(code), load(optionLabels, textLanguage(code))]);
  return mergeTexts(texts, optionLists(labels));
}

/** The texts that the first screens need: a small part of all, so that a visitor waits less. */
export const loadStartTexts = async (code: string): Promise<Dictionary> =>
  bundleTexts(await load(startTexts, `start.${textLanguage(code)}`));
