import type { Dictionary } from '@/lib/translation/dictionary';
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

/** Made once, where the feature's module is; its texts are then on their way before the first screen asks. */
export function createTranslationLoader(bundles: LoaderMap, preload = true): Loader {
  const loader: Loader = async (language) => {
    const bundle = await (bundles[language] ?? bundles[textLanguage(language)] ?? bundles.en)();
    return typeof bundle.default === 'object' ? (bundle.default as Dictionary) : (bundle as Dictionary);
  };
  if (preload) preloadTranslations(loader);
  return loader;
}
