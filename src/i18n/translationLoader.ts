import { type Dictionary, mergeTexts } from '@/lib/translation/dictionary';
import { textLanguage } from '@/lib/translation/languages';
import { LanguageStore } from './LanguageStore';
import type { Loader } from './loadTranslations';

type Bundle = Dictionary | { readonly default: Dictionary };

/** What loads a feature's texts, by language: `{ en: () => import('./texts/en'), … }`. */
type LoaderMap = { readonly en: () => Promise<Bundle> } & Readonly<
  Record<string, (() => Promise<Bundle>) | undefined>
>;

export function preloadTranslations(loader: Loader): void {
  // Who shows the texts loads them again, and sees a failure.
  LanguageStore.load(loader).catch(() => undefined);
}

const textsOf = (bundle: Bundle): Dictionary =>
  typeof bundle.default === 'object' ? (bundle.default as Dictionary) : (bundle as Dictionary);

/**
 * Offered to features. Made once, where the feature's module is; its texts are then on their way before the first screen
 * asks.
 */
export function createTranslationLoader(bundles: LoaderMap, preload = true): Loader {
  const loader: Loader = async (language) => {
    const own = bundles[language] ?? bundles[textLanguage(language)] ?? bundles.en;
    // English lies under every language.
    const loaded = await Promise.all([...new Set([bundles.en, own])].map((load) => load()));
    return mergeTexts(...loaded.map(textsOf));
  };
  if (preload) preloadTranslations(loader);
  return loader;
}
