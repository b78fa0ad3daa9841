import { createContext, useContext, useMemo, useSyncExternalStore } from 'react';
import { i18nInstance } from './i18nInstance';
import {
  DEFAULT_NAMESPACE,
  type Resources,
  type TextOptions,
  type TranslationInstance,
} from './TranslationInstance';

/** Translations for the components inside. Each micro-frontend provides its own instance. */
export const TranslationContext = createContext(i18nInstance);

export interface Translator {
  (key: string, options?: TextOptions): string;
  list(key: string, values?: TextOptions): string[];
  readonly namespace: string;
}

export interface Translation {
  t: Translator;
  i18n: TranslationInstance;
}

/** `bundles` contains the component's own texts by language. */
export function useTranslation(namespace = DEFAULT_NAMESPACE, bundles?: Resources): Translation {
  const i18n = useContext(TranslationContext);
  if (bundles) i18n.provide(namespace, bundles);
  const version = useSyncExternalStore(i18n.subscribe, () => i18n.version);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `t` makes effects run again when the texts change.
  return useMemo(() => {
    const t = (key: string, options?: TextOptions) => i18n.t(key, options, namespace);
    const list = (key: string, values?: TextOptions) => i18n.list(key, values, namespace);
    return { i18n, t: Object.assign(t, { namespace, list }) };
  }, [i18n, namespace, version]);
}
