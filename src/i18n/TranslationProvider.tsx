import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { LanguageStore } from './LanguageStore';
import type { Loader } from './loadTranslations';
import type { TextKey } from './Texts';

/** Keys and those whose text is shown in their place. */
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

/** Loads a feature's texts; until they are there, every `Translate` below shows a placeholder. */
export const TranslationProvider = observer(function TranslationProvider({
  init,
  overrides = NO_OVERRIDES,
  children,
}: TranslationProviderProps) {
  const outer = useContext(TranslationScope);
  const loaded = LanguageStore.isLoaded(init);

  useEffect(() => LanguageStore.follow(init), [init]);

  useEffect(() => {
    if (loaded) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let stopped = false;
    const load = (wait: number) => {
      LanguageStore.load(init).catch(() => {
        if (!stopped) timer = setTimeout(load, wait, Math.min(2 * wait, 30_000));
      });
    };
    load(1000);
    return () => {
      stopped = true;
      clearTimeout(timer);
    };
  }, [init, loaded]);

  const scope = useMemo(
    () => ({ loading: !loaded || outer.loading, overrides: { ...overrides, ...outer.overrides } }),
    [loaded, outer, overrides],
  );
  return <TranslationScope value={scope}>{children}</TranslationScope>;
});
