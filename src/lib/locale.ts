import { observable, runInAction } from 'mobx';

const currentLanguage = observable.box<string | undefined>(undefined);
const listeners: ((language: string) => void)[] = [];

/**
 * Decimal separators by language. Listed here, because the first call of `toLocaleString` takes 100 ms on
 * slow phones.
 */
const decimalSeparators: Record<string, string> = { en: '.', es: ',', it: ',', pt: ',' };

/** Current language of the user interface, for formatting. Only `LanguageStore` changes it. */
export const locale = {
  get language(): string | undefined {
    return currentLanguage.get();
  },
  get decimalSeparator(): string {
    const language = currentLanguage.get() ?? '';
    return decimalSeparators[language] ?? (1.1).toLocaleString(language || undefined).charAt(1);
  },
  use(language: string | undefined): void {
    runInAction(() => {
      currentLanguage.set(language);
      for (const listener of listeners) if (language) listener(language);
    });
  },
  /**
   * Calls back with the current language and on each change, in the same MobX action that updates the texts.
   * For libraries with a locale of their own.
   */
  subscribe(listener: (language: string) => void): void {
    listeners.push(listener);
    const language = currentLanguage.get();
    if (language) listener(language);
  },
};
