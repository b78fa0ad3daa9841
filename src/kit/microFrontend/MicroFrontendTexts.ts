import { type Dictionary, mergeTexts } from '@/lib/translation/dictionary';
import { isKeyLanguage, type Language, textLanguage } from '@/lib/translation/languages';
import { DEFAULT_NAMESPACE, TranslationInstance } from '@/lib/translation/TranslationInstance';

type TextFile<Texts> = () => Promise<{ default: Texts }>;

/**
 * Texts by language. Each file has all texts of the English one, which is also the fallback for a missing
 * language.
 */
export type TextFiles<Texts> = { en: TextFile<Texts> } & { [Other in Language]?: TextFile<NoInfer<Texts>> };

/** Texts of a micro-frontend. Loads only the languages that have been shown. */
export class MicroFrontendTexts {
  readonly i18n = new TranslationInstance({ language: 'en', fallbackLanguage: 'en' });
  #wanted = 'en';
  readonly #sets: TextFiles<Dictionary>[];
  readonly #loaded = new Set<TextFile<Dictionary>>();
  readonly #texts: Partial<Record<Language, Dictionary>> = {};

  constructor(readonly files: TextFiles<Dictionary>) {
    this.#sets = [files];
  }

  /** Changes the language once its texts have loaded. */
  async show(code = 'en'): Promise<void> {
    this.#wanted = code;
    await Promise.all(this.#sets.map((files) => this.#load(files)));
    const language = this.files[textLanguage(code)] ? textLanguage(code) : 'en';
    if (this.#wanted === code) this.i18n.changeLanguage(isKeyLanguage(code) ? code : language);
  }

  /** Adds the texts of a single screen. From then on they are loaded for every language that is shown. */
  async add(files: TextFiles<Dictionary>): Promise<void> {
    if (!this.#sets.includes(files)) this.#sets.push(files);
    await this.#load(files);
  }

  async #load(files: TextFiles<Dictionary>): Promise<void> {
    const requested = textLanguage(this.#wanted);
    const language = files[requested] ? requested : 'en';
    const file = files[language] ?? files.en;
    if (this.#loaded.has(file)) return;
    const { default: texts } = await file();
    this.#loaded.add(file);
    this.#texts[language] = mergeTexts(this.#texts[language] ?? {}, texts);
    this.i18n.addResourceBundle(language, DEFAULT_NAMESPACE, this.#texts[language]);
  }
}
