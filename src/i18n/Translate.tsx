import { observer } from 'mobx-react-lite';
import { type ElementType, type ReactNode, useContext } from 'react';
import { fillValues, renderMarkup, type Tags } from '@/lib/translation/markup';
import { LanguageStore } from './LanguageStore';
import type { TextKey } from './Texts';
import { TranslationScope } from './TranslationProvider';
import './Translate.css';

interface TranslateProps {
  name: TextKey;
  /** Replacements for the "{{names}}" in the text. */
  values?: Record<string, ReactNode>;
  /** Elements for the tags in the text. `<strong>` and `<br>` need none. */
  tags?: Tags;
  component?: ElementType<{ children?: ReactNode }>;
}

/** Shows a text of the app, or the key if it has no text. */
export const Translate = observer(function Translate({
  name,
  values = {},
  tags = {},
  component: Component,
}: TranslateProps) {
  const { loading, overrides } = useContext(TranslationScope);
  const key = overrides[name] ?? name;
  const text = LanguageStore.get(key);
  if (loading || (!text && !LanguageStore.complete)) return <span className="text-placeholder" />;

  // A key without a text may be user input, so its markup isn't rendered.
  const content = text ? renderMarkup(text, tags, (part) => fillValues(part, values).flat()) : key;
  return Component ? <Component>{content}</Component> : content;
});

/** Returns a text as a string, for example for a placeholder. Empty if the key has no text. */
export function translate(key: TextKey, values: Record<string, string | number> = {}): string {
  return fillValues(LanguageStore.get(key), values).join('');
}

/**
 * Offered to features: creates a component for one text, with the values as props. Call it at module level.
 */
export function translatedComponent(name: TextKey) {
  // biome-ignore lint/correctness/noComponentHookFactories: called at module level
  return function TranslatedText({ children, ...values }: Record<string, ReactNode>) {
    return <Translate name={name} values={values} />;
  };
}
