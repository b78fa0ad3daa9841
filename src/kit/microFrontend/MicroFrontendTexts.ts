import type { Dictionary } from '@/lib/translation/dictionary';
import { isKeyLanguage, type Language, textLanguage } from '@/lib/translation/languages';
import { DEFAULT_NAMESPACE, TranslationInstance } from '@/lib/translation/TranslationInstance';

type TextFile<Texts> = () => Promise<{ default: Texts }>;

/** The texts of each language: all that the English file has. A language without a file shows English. */
export type TextFiles<Texts> = { en: TextFile<Texts> } & { [Other in Language]?: TextFile<NoInfer<Texts>> };

/** The texts of a micro-frontend, of which only the languages come that were on screen. */
export class MicroFrontendTexts {
  readonly i18n = new TranslationInstance({ language: 'en', fallbackLanguage: 'en' });
  #wanted: string | undefined;

  constructor(readonly files: TextFiles<Dictionary>) {}

  /** The texts stay as they are until those of the new language are there. */
  async show(code = 'en'): Promise<void> {
    this.#wanted = code;
    const wanted = textLanguage(code);
    const language = this.files[wanted] ? wanted : 'en';
    if (!this.i18n.hasResourceBundle(language, DEFAULT_NAMESPACE)) {
      const file = await (this.files[language] ?? this.files.en)();
      this.i18n.addResourceBundle(language, DEFAULT_NAMESPACE, file.default);
    }
    if (this.#wanted === code) this.i18n.changeLanguage(isKeyLanguage(code) ? code : language);
  }
}
