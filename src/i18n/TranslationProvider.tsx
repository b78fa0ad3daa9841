import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { LanguageStore } from './LanguageStore';
import type { TranslationLoader } from './loadTranslations';
import type { TextKey } from './Texts';

/** Replacements of texts: maps a key to the key whose text is shown instead. */
export type Overrides = Partial<Record<TextKey, TextKey>>;

export const TranslationScope = createContext<{ loading: boolean; overrides: Overrides }>({
  loading: false,
  overrides: {},
});

interface TranslationProviderProps {
  init: TranslationLoader;
  overrides?: Overrides;
  children?: ReactNode;
}

const NO_OVERRIDES: Overrides = {};

/** Loads a feature's texts. Until then, every `Translate` inside shows a placeholder. */
// Marked as pure, so that the log-in's scripts don't include it unless it is used.
export const TranslationProvider = /* @__PURE__ */ observer(function TranslationProvider({
  init: loader,
  overrides = NO_OVERRIDES,
  children,
}: TranslationProviderProps) {
  const outerScope = useContext(TranslationScope);
  const isLoaded = LanguageStore.isLoaded(loader);

  useEffect(() => {
    if (isLoaded) return undefined;
    return retryUntilAnswered(async () => {
      await LanguageStore.load(loader);
      return LanguageStore.isLoaded(loader);
    });
  }, [loader, isLoaded]);

  const scope = useMemo(
    () => ({
      loading: !isLoaded || outerScope.loading,
      overrides: { ...overrides, ...outerScope.overrides },
    }),
    [isLoaded, outerScope, overrides],
  );
  return <TranslationScope value={scope}>{children}</TranslationScope>;
});
