import { observer } from 'mobx-react-lite';
import { type ElementType, type ReactNode, useContext } from 'react';
import { fillValues, renderMarkup, type Tags } from '@/lib/translation/markup';
import { LanguageStore } from './LanguageStore';
import type { TextKey } from './Texts';
import { TranslationScope } from './TranslationProvider';
import './Translate.css';

interface TranslateProps {
  name: TextKey;
  /** What stands for the "{{names}}" of the text. */
  values?: Record<string, ReactNode>;
  /** What stands for its tags; bold text and line breaks need none. */
  tags?: Tags;
  /** Wraps the text. */
  component?: ElementType<{ children?: ReactNode }>;
}

/** Shows a text of the app; a key without a text shows itself. */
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

  // Only our own texts have markup: a key without a text may be somebody's words.
  const content = text ? renderMarkup(text, tags, (part) => fillValues(part, values).flat()) : key;
  return Component ? <Component>{content}</Component> : content;
});

/** The text of a key where only a text will do, such as a placeholder; the empty one when the key has none. */
export function translate(key: TextKey, values: Record<string, string | number> = {}): string {
  return fillValues(LanguageStore.get(key), values).join('');
}

/** Offered to features: an element for one text, which takes its values. Made once, where a module begins. */
export function translatedComponent(name: TextKey) {
  // biome-ignore lint/correctness/noComponentHookFactories: it is called at module level.
  return function TranslatedText({ children, ...values }: Record<string, ReactNode>) {
    return <Translate name={name} values={values} />;
  };
}
