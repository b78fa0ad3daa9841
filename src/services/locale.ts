import { observable, runInAction } from 'mobx';

const current = observable.box<string | undefined>(undefined);

/** The language on screen, for those who write numbers or headers in it. Only the language store sets it. */
export const locale = {
  get language(): string | undefined {
    return current.get();
  },
  use(language: string | undefined): void {
    runInAction(() => current.set(language));
  },
};
