import type { ReactNode } from 'react';
import { renderMarkup, type Tags } from './markup';
import { DEFAULT_NAMESPACE } from './TranslationInstance';
import { type Translator, useTranslation } from './useTranslation';

interface TransProps {
  i18nKey: string;
  ns?: string;
  /** Provides the namespace when `ns` is missing. */
  t?: Translator;
  values?: Record<string, ReactNode>;
  components?: Tags;
  count?: number;
  context?: string;
  defaults?: string;
}

/**
 * Renders a text with elements for its tags: "Friends <1>({{friends}})</1>" needs an element for the tag "1".
 */
export function Trans({ i18nKey, ns, t, values, components = {}, count, context, defaults }: TransProps) {
  const namespace = ns ?? t?.namespace ?? DEFAULT_NAMESPACE;
  const { i18n } = useTranslation(namespace);
  const text = i18n.template(i18nKey, { count, context, defaultValue: defaults }, namespace);
  const placeholderValues = count === undefined ? { ...values } : { count, ...values };
  return renderMarkup(
    text,
    components,
    (part) => i18n.fill(part, placeholderValues, namespace) as ReactNode[],
  );
}
