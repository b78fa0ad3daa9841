import { type Dictionary, mergeTexts } from '@/lib/translation/dictionary';
import { textLanguage } from '@/lib/translation/languages';
import { type OptionLabels, optionLists } from './optionLists';

/** Gives the texts of a feature in a language, for every code. */
export type Loader = (language: string) => Promise<Dictionary>;

/** The texts of each namespace by the path of their file: "./Login/en.ts". */
type TextFiles = Record<string, Dictionary>;
type Bundles<Content> = Record<string, () => Promise<Content>>;

const startTexts: Bundles<TextFiles> = import.meta.glob<TextFiles>('./start.*.ts', {
  base: './bundles',
  import: 'default',
});
const appTexts: Bundles<TextFiles> = import.meta.glob<TextFiles>('./app.i18n.*.ts', {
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

/** The folder "_top" holds the texts that stand in no namespace. */
function byNamespace(files: TextFiles): Dictionary {
  const namespaces = Object.entries(files).map(([path, texts]) => [path.split('/')[1], texts] as const);
  const { _top, ...texts } = Object.fromEntries(namespaces);
  return { ..._top, ...texts };
}

/** Every text of the app in the language that serves a code, the option lists among them. */
export async function loadTranslations(code: string): Promise<Dictionary> {
  const language = textLanguage(code);
  const [inEnglish, texts, labels] = await Promise.all([
    import('./bundles/inEnglish'),
    load(appTexts, `app.i18n.${language}`),
    load(optionLabels, language),
  ]);
  return mergeTexts(byNamespace(inEnglish.default), byNamespace(texts), optionLists(labels));
}

/** The texts that the first screens need: a small part of all, so that a visitor waits less. */
export const loadStartTexts = async (code: string): Promise<Dictionary> =>
  byNamespace(await load(startTexts, `start.${textLanguage(code)}`));

/** A feature's texts in a language, with English under them. */
export async function loadFeatureTexts(loader: Loader, code: string): Promise<Dictionary> {
  const bundles = code === 'en' ? [loader('en')] : [loader('en'), loader(code)];
  return mergeTexts(...(await Promise.all(bundles)));
}
