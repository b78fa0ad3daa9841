import { type Dictionary, mergeTexts } from '@/lib/translation/dictionary';
import { isKeyLanguage, type Language, textLanguage } from '@/lib/translation/languages';
import { DEFAULT_NAMESPACE, TranslationInstance } from '@/lib/translation/TranslationInstance';

type TextFile<Texts> = () => Promise<{ default: Texts }>;

/** The texts of each language: all that the English file has. A language without a file shows English. */
export type TextFiles<Texts> = { en: TextFile<Texts> } & { [Other in Language]?: TextFile<NoInfer<Texts>> };

/** The texts of a micro-frontend, of which only the languages come that were on screen. */
export class MicroFrontendTexts {
  readonly i18n = new TranslationInstance({ language: 'en', fallbackLanguage: 'en' });
  #wanted = 'en';
  readonly #sets: TextFiles<Dictionary>[];
  readonly #loaded = new Set<TextFile<Dictionary>>();
  readonly #texts: Partial<Record<Language, Dictionary>> = {};

  /** `files` are the texts that all screens share. */
  constructor(readonly files: TextFiles<Dictionary>) {
    this.#sets = [files];
  }

  /** The texts stay as they are until those of the new language are there. */
  async show(code = 'en'): Promise<void> {
    this.#wanted = code;
    await Promise.all(this.#sets.map((files) => this.#load(files)));
    const language = this.files[textLanguage(code)] ? textLanguage(code) : 'en';
    if (this.#wanted === code) this.i18n.changeLanguage(isKeyLanguage(code) ? code : language);
  }

  /** Texts that belong to one screen come with it, and from then on in every language that is shown. */
  async add(files: TextFiles<Dictionary>): Promise<void> {
    if (!this.#sets.includes(files)) this.#sets.push(files);
    await this.#load(files);
  }

  async #load(files: TextFiles<Dictionary>): Promise<void> {
    const wanted = textLanguage(this.#wanted);
    const language = files[wanted] ? wanted : 'en';
    const file = files[language] ?? files.en;
    if (this.#loaded.has(file)) return;
    const { default: texts } = await file();
    this.#loaded.add(file);
    this.#texts[language] = mergeTexts(this.#texts[language] ?? {}, texts);
    this.i18n.addResourceBundle(language, DEFAULT_NAMESPACE, this.#texts[language]);
  }
}
