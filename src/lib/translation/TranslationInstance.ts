import { type Dictionary, entryAt, textAt } from './dictionary';
import { isKeyLanguage, screenLanguage } from './languages';
import { fillValues } from './markup';

/** Named values of a text, and what picks its form. */
export interface TextOptions {
  /** Also picks the plural form ("slot_one") or the interval ("access_interval"). */
  count?: number;
  /** Prefers the text of this case, such as "price_annual". */
  context?: string;
  /** Shown when the key has no text. */
  defaultValue?: string;
  [name: string]: unknown;
}

/** A language's texts by namespace. */
export type Resources = Record<string, Dictionary>;

interface Start {
  language: string;
  /** Whose texts show where the language has none, and which stands in for a language that isn't there at all. */
  fallbackLanguage: string;
  /** By language. Without any, the texts of every language are still to come. */
  resources?: Record<string, Resources>;
}

export const DEFAULT_NAMESPACE = 'translation';

/** "$t(key, {"count": {{slots}}})" stands for another text with values of its own. */
const NESTED = /\$t\(\s*([^,)]+?)\s*(?:,\s*(\{.*?\})\s*)?\)/s;
const INTERVAL = /\((\d+)-(\d+|inf)\)\[(.*?)\]/gs;
const INTERVAL_KEY = /_interval$/;

/** Our Portuguese is Portugal's, which says "0 lugares"; Brazil says "0 lugar". */
const pluralRules = (language: string) => new Intl.PluralRules(language === 'pt' ? 'pt-PT' : language);

/** Values that are not there yet leave no readable options, which must not take the screen down. */
function parseOptions(json: string): TextOptions {
  try {
    return JSON.parse(json);
  } catch {
    return {};
  }
}

/**
 * The texts of one app or micro-frontend in its current language: bundles by language and namespace, plural forms,
 * named values. Screens read it through `useTranslation` and `Trans`.
 */
export class TranslationInstance {
  language: string;
  /** Rises with every change that screens have to follow. */
  version = 0;
  readonly #fallbackLanguage: string;
  readonly #ownLanguages: readonly string[];
  readonly #bundles = new Map<string, Dictionary>();
  readonly #listeners = new Set<() => void>();

  constructor({ language, fallbackLanguage, resources = {} }: Start) {
    this.language = language;
    this.#fallbackLanguage = fallbackLanguage;
    this.#ownLanguages = Object.keys(resources);
    for (const [code, bundles] of Object.entries(resources)) {
      for (const [namespace, texts] of Object.entries(bundles)) this.#put(code, namespace, texts);
    }
  }

  changeLanguage(code: string): void {
    const wanted = screenLanguage(code);
    const isThere = this.#ownLanguages.length === 0 || this.#ownLanguages.includes(wanted);
    const language = isThere || isKeyLanguage(code) ? wanted : this.#fallbackLanguage;
    if (language === this.language) return;
    this.language = language;
    this.#tellScreens();
  }

  hasResourceBundle(language: string, namespace: string): boolean {
    return this.#bundles.has(`${language}/${namespace}`);
  }

  addResourceBundle(language: string, namespace: string, texts: Dictionary): void {
    this.#put(language, namespace, texts);
    this.#tellScreens();
  }

  /** Takes the texts that a component brings along, where there are none yet. Nobody else waits for them. */
  provide(namespace: string, bundles: Resources): void {
    for (const [language, texts] of Object.entries(bundles)) {
      if (!this.hasResourceBundle(language, namespace)) this.#put(language, namespace, texts);
    }
  }

  subscribe = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  };

  t(key: string, options: TextOptions = {}, namespace = DEFAULT_NAMESPACE): string {
    return this.fill(this.template(key, options, namespace), options, namespace).join('');
  }

  /** The texts of a key that holds several, such as the paragraphs of a description; none where it has no list. */
  list(key: string, values: TextOptions = {}, namespace = DEFAULT_NAMESPACE): string[] {
    if (isKeyLanguage(this.language)) return [key];
    for (const language of this.#languages) {
      const entry = entryAt(this.#bundles.get(`${language}/${namespace}`), key);
      if (Array.isArray(entry)) return entry.map((text) => this.fill(text, values, namespace).join(''));
    }
    return [];
  }

  /** The text of a key with its tags and the places for its values. */
  template(key: string, options: TextOptions, namespace: string): string {
    if (isKeyLanguage(this.language)) return key;
    for (const language of this.#languages) {
      const text = this.#formOf(key, options, language, this.#bundles.get(`${language}/${namespace}`));
      if (text !== undefined) return text;
    }
    return options.defaultValue ?? key;
  }

  /** The pieces of a text with its values in their places. */
  fill(text: string, values: Record<string, unknown>, namespace: string): unknown[] {
    const nested = NESTED.exec(text);
    if (!nested) return fillValues(text, values);
    const [whole, key = '', options = '{}'] = nested;
    const asJson = Object.fromEntries(
      Object.entries(values).map(([name, value]) => [name, JSON.stringify(String(value)).slice(1, -1)]),
    );
    return [
      ...fillValues(text.slice(0, nested.index), values),
      this.t(key, parseOptions(fillValues(options, asJson).join('')), namespace),
      ...this.fill(text.slice(nested.index + whole.length), values, namespace),
    ];
  }

  get #languages(): string[] {
    return [this.language, this.#fallbackLanguage];
  }

  #formOf(key: string, { count, context }: TextOptions, language: string, texts: Dictionary | undefined) {
    if (!texts) return undefined;
    if (INTERVAL_KEY.test(key)) {
      // An average may lie between two intervals.
      const whole = Math.ceil(count ?? Number.NaN);
      for (const [, from, to, text] of textAt(texts, key)?.matchAll(INTERVAL) ?? []) {
        if (whole >= Number(from) && (to === 'inf' || whole <= Number(to))) return text;
      }
      return textAt(texts, key.replace(INTERVAL_KEY, ''));
    }
    const forms = context ? [`${key}_${context}`, key] : [key];
    for (const form of forms) {
      const plural =
        count === undefined
          ? undefined
          : (textAt(texts, `${form}_${pluralRules(language).select(count)}`) ??
            textAt(texts, `${form}_other`));
      const text = plural ?? textAt(texts, form);
      if (text !== undefined) return text;
    }
    return undefined;
  }

  #put(language: string, namespace: string, texts: Dictionary): void {
    this.#bundles.set(`${language}/${namespace}`, texts);
  }

  #tellScreens(): void {
    this.version += 1;
    for (const listener of this.#listeners) listener();
  }
}
