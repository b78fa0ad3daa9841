import { type Dictionary, mergeTexts } from '@/lib/translation/dictionary';
import { textLanguage } from '@/lib/translation/languages';
import { LanguageStore } from './LanguageStore';
import type { TranslationLoader } from './loadTranslations';

type Bundle = Dictionary | { readonly default: Dictionary };

/** Imports of a feature's texts by language: `{ en: () => import('./texts/en'), … }`. */
type LoaderMap = { readonly en: () => Promise<Bundle> } & Readonly<
  Record<string, (() => Promise<Bundle>) | undefined>
>;

export function preloadTranslations(loader: TranslationLoader): void {
  // The screens load the texts again and handle a failure.
  LanguageStore.load(loader).catch(() => undefined);
}

const textsOf = (bundle: Bundle): Dictionary =>
  typeof bundle.default === 'object' ? (bundle.default as Dictionary) : (bundle as Dictionary);

/**
 * Offered to features: creates the loader of a feature's texts. Call it at module level, so that the texts
 * start to load before the first render.
 */
export function createTranslationLoader(bundles: LoaderMap, preload = true): TranslationLoader {
  const loader: TranslationLoader = async (language) => {
    const bundle = bundles[language] ?? bundles[textLanguage(language)] ?? bundles.en;
    // English texts fill the gaps of other languages.
    const loadedBundles = await Promise.all([...new Set([bundles.en, bundle])].map((load) => load()));
    return mergeTexts(...loadedBundles.map(textsOf));
  };
  if (preload) preloadTranslations(loader);
  return loader;
}
