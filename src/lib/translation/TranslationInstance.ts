import { type Dictionary, entryAt, textAt } from './dictionary';
import { isKeyLanguage, screenLanguage } from './languages';
import { fillValues } from './markup';

export interface TextOptions {
  /** Also selects the plural form ("slot_one") or the interval ("access_interval"). */
  count?: number;
  /** Selects the variant with this suffix: "annual" finds "price_annual". */
  context?: string;
  defaultValue?: string;
  [name: string]: unknown;
}

/** Dictionaries by namespace. */
export type Resources = Record<string, Dictionary>;

interface Options {
  language: string;
  /** Used for missing texts, and instead of a language that has no texts at all. */
  fallbackLanguage: string;
  /** Texts by language. If missing, every language can be selected, and its texts are added later. */
  resources?: Record<string, Resources>;
}

export const DEFAULT_NAMESPACE = 'translation';

/** Reference to another text, with its own options: "$t(key, {"count": {{slots}}})". */
const NESTED = /\$t\(\s*([^,)]+?)\s*(?:,\s*(\{.*?\})\s*)?\)/s;
const INTERVAL = /\((\d+)-(\d+|inf)\)\[(.*?)\]/gs;
const INTERVAL_KEY = /_interval$/;

/** The texts are in European Portuguese ("0 lugares"), but `Intl` treats "pt" as Brazilian ("0 lugar"). */
const pluralRules = (language: string) => new Intl.PluralRules(language === 'pt' ? 'pt-PT' : language);

/**
 * Parses the options of a nested text. Returns none if the JSON is invalid, which happens while a value is
 * missing.
 */
function parseOptions(json: string): TextOptions {
  try {
    return JSON.parse(json);
  } catch {
    return {};
  }
}

/**
 * Translations of the app or of one micro-frontend, with plural forms and placeholders. Components read them
 * through `useTranslation` and `Trans`.
 */
export class TranslationInstance {
  language: string;
  /** Incremented on each change, so that components re-render. */
  version = 0;
  readonly #fallbackLanguage: string;
  readonly #ownLanguages: readonly string[];
  readonly #bundles = new Map<string, Dictionary>();
  readonly #listeners = new Set<() => void>();

  constructor({ language, fallbackLanguage, resources = {} }: Options) {
    this.language = language;
    this.#fallbackLanguage = fallbackLanguage;
    this.#ownLanguages = Object.keys(resources);
    for (const [code, bundles] of Object.entries(resources)) {
      for (const [namespace, texts] of Object.entries(bundles)) this.#put(code, namespace, texts);
    }
  }

  changeLanguage(code: string): void {
    const requested = screenLanguage(code);
    const isSupported = this.#ownLanguages.length === 0 || this.#ownLanguages.includes(requested);
    const language = isSupported || isKeyLanguage(code) ? requested : this.#fallbackLanguage;
    if (language === this.language) return;
    this.language = language;
    this.#notifyListeners();
  }

  hasResourceBundle(language: string, namespace: string): boolean {
    return this.#bundles.has(`${language}/${namespace}`);
  }

  addResourceBundle(language: string, namespace: string, texts: Dictionary): void {
    this.#put(language, namespace, texts);
    this.#notifyListeners();
  }

  /**
   * Adds a component's own texts, unless the namespace already has texts. Components call this while
   * rendering, so listeners aren't notified.
   */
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

  /**
   * Translates a key whose value is a list, such as the paragraphs of a description. Empty if there is no
   * list.
   */
  list(key: string, values: TextOptions = {}, namespace = DEFAULT_NAMESPACE): string[] {
    if (isKeyLanguage(this.language)) return [key];
    for (const language of this.#languages) {
      const entry = entryAt(this.#bundles.get(`${language}/${namespace}`), key);
      if (Array.isArray(entry)) return entry.map((text) => this.fill(text, values, namespace).join(''));
    }
    return [];
  }

  template(key: string, options: TextOptions, namespace: string): string {
    if (isKeyLanguage(this.language)) return key;
    for (const language of this.#languages) {
      const text = this.#variantOf(key, options, language, this.#bundles.get(`${language}/${namespace}`));
      if (text !== undefined) return text;
    }
    return options.defaultValue ?? key;
  }

  /** Fills in the placeholders of a text. Returns its parts, because values can be React elements. */
  fill(text: string, values: Record<string, unknown>, namespace: string): unknown[] {
    const nested = NESTED.exec(text);
    if (!nested) return fillValues(text, values);
    const [whole, key = '', options = '{}'] = nested;
    const escapedValues = Object.fromEntries(
      Object.entries(values).map(([name, value]) => [name, JSON.stringify(String(value)).slice(1, -1)]),
    );
    return [
      ...fillValues(text.slice(0, nested.index), values),
      this.t(key, parseOptions(fillValues(options, escapedValues).join('')), namespace),
      ...this.fill(text.slice(nested.index + whole.length), values, namespace),
    ];
  }

  get #languages(): string[] {
    return [this.language, this.#fallbackLanguage];
  }

  #variantOf(key: string, { count, context }: TextOptions, language: string, texts: Dictionary | undefined) {
    if (!texts) return undefined;
    if (INTERVAL_KEY.test(key)) {
      // Rounds up, because averages can lie between two intervals.
      const roundedCount = Math.ceil(count ?? Number.NaN);
      for (const [, from, to, text] of textAt(texts, key)?.matchAll(INTERVAL) ?? []) {
        if (roundedCount >= Number(from) && (to === 'inf' || roundedCount <= Number(to))) return text;
      }
      return textAt(texts, key.replace(INTERVAL_KEY, ''));
    }
    const variantKeys = context ? [`${key}_${context}`, key] : [key];
    for (const variantKey of variantKeys) {
      const plural =
        count === undefined
          ? undefined
          : (textAt(texts, `${variantKey}_${pluralRules(language).select(count)}`) ??
            textAt(texts, `${variantKey}_other`));
      const text = plural ?? textAt(texts, variantKey);
      if (text !== undefined) return text;
    }
    return undefined;
  }

  #put(language: string, namespace: string, texts: Dictionary): void {
    this.#bundles.set(`${language}/${namespace}`, texts);
  }

  #notifyListeners(): void {
    this.version += 1;
    for (const listener of this.#listeners) listener();
  }
}
