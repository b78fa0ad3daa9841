import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { LanguageStore } from './LanguageStore';
import type { Loader } from './loadTranslations';
import type { TextKey } from './Texts';

/** Replacements of texts: maps a key to the key whose text is shown instead. */
export type Overrides = Partial<Record<TextKey, TextKey>>;

export const TranslationScope = createContext<{ loading: boolean; overrides: Overrides }>({
  loading: false,
  overrides: {},
});

interface TranslationProviderProps {
  init: Loader;
  overrides?: Overrides;
  children?: ReactNode;
}

const NO_OVERRIDES: Overrides = {};

/** Loads a feature's texts. Until then, every `Translate` inside shows a placeholder. */
export const TranslationProvider = observer(function TranslationProvider({
  init,
  overrides = NO_OVERRIDES,
  children,
}: TranslationProviderProps) {
  const outer = useContext(TranslationScope);
  const loaded = LanguageStore.isLoaded(init);

  useEffect(() => {
    if (loaded) return undefined;
    return retryUntilAnswered(async () => {
      await LanguageStore.load(init);
      return LanguageStore.isLoaded(init);
    });
  }, [init, loaded]);

  const scope = useMemo(
    () => ({ loading: !loaded || outer.loading, overrides: { ...overrides, ...outer.overrides } }),
    [loaded, outer, overrides],
  );
  return <TranslationScope value={scope}>{children}</TranslationScope>;
});
