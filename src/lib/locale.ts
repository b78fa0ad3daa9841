import { observable, runInAction } from 'mobx';

const current = observable.box<string | undefined>(undefined);
const followers: ((language: string) => void)[] = [];

/** Of our own languages. Asking the browser costs a cheap phone a tenth of a second at the first time. */
const separators: Record<string, string> = { en: '.', es: ',', it: ',', pt: ',' };

/** The language on screen, for those who write numbers or headers in it. Only the language store sets it. */
export const locale = {
  get language(): string | undefined {
    return current.get();
  },
  /** What stands between whole and parts of a number. */
  get decimalSeparator(): string {
    const language = current.get() ?? '';
    return separators[language] ?? (1.1).toLocaleString(language || undefined).charAt(1);
  },
  use(language: string | undefined): void {
    runInAction(() => {
      current.set(language);
      for (const follow of followers) if (language) follow(language);
    });
  },
  /** For what speaks a language by itself, such as a library: it switches in the same change as all texts. */
  follow(switchTo: (language: string) => void): void {
    followers.push(switchTo);
    const language = current.get();
    if (language) switchTo(language);
  },
};
