import { observable, runInAction, when } from 'mobx';
import { storedUser } from '@/device/storedUser';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { locale } from '@/lib/locale';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { sleep } from '@/lib/sleep';
import { type Dictionary, entryAt, mergeTexts, textAt } from '@/lib/translation/dictionary';
import { i18nInstance } from '@/lib/translation/i18nInstance';
import { isKeyLanguage, screenLanguage, textLanguage } from '@/lib/translation/languages';
import { DEFAULT_NAMESPACE } from '@/lib/translation/TranslationInstance';
import { session } from '@/services/session';
import { type Casing, casify } from './casify';
import { keysAsTexts } from './keysAsTexts';
import { type LegalPage, legalPages } from './legalPages';
import { type Loader, loadStartTexts, loadTranslations } from './loadTranslations';
import { cutAtMarkers, type TextSegment } from './markedText';
import type { Option, OptionListName } from './optionLists';
import type { TextKey } from './Texts';

/** A person's words, an amount, or the key of another text. */
type Value = string | number;
type NoValues = readonly [] | false | '' | null | undefined;

const LATAM_COUNTRIES: readonly string[] = ['MX', 'CO', 'PE', 'AR', 'EC', 'CL', 'UY'];

/** For which language a feature's texts are merged. */
const merged = observable.map<Loader, string>([], { deep: false });
const loading = new Map<Loader, { language: string; completion: Promise<void> }>();

/** Ends when the last requested switch has ended. */
let lastSwitch: Promise<void> = Promise.resolve();

/** Switches run one after another, in the order in which they were asked for. */
function inOrder(change: () => Promise<void>): Promise<void> {
  const ownSwitch = lastSwitch.then(change);
  lastSwitch = ownSwitch.catch(() => undefined);
  return ownSwitch;
}

/** The language on screen, every text in it, and the few facts that depend on it. */
export const LanguageStore = createStore(
  class LanguageStore extends BaseStore {
    static override readonly byReference = ['s'];

    /**
     * The language that everything on screen is in, not the one that was asked for: "es" for somebody who wants Catalan.
     * None until the first texts are there.
     */
    l: string | undefined = undefined;
    /** The dictionary: texts and option lists, English under the language. */
    s: Dictionary = {};
    /** False while only the texts of the first screens are there. */
    complete = false;

    /** Switches to a language such as "it" or "en-GB". Until all its texts are there, the screen stays as it is. */
    init(language: unknown): Promise<void> {
      return inOrder(() => switchTo(language));
    }

    isLoaded(loader: Loader): boolean {
      return this.l !== undefined && merged.get(loader) === this.l;
    }

    /** Adds a feature's texts to the dictionary, once a language. A failed load is tried again by the next caller. */
    load(loader: Loader): Promise<void> {
      const language = this.l;
      if (!language) return when(() => this.l !== undefined).then(() => this.load(loader));
      if (this.isLoaded(loader)) return Promise.resolve();
      const running = loading.get(loader);
      if (running?.language === language) return running.completion;
      const completion = addFeature(loader, language).finally(() => {
        if (loading.get(loader)?.completion === completion) loading.delete(loader);
      });
      loading.set(loader, { language, completion });
      return completion;
    }

    /** The text of a key, or the empty one. With values for its markers, its segments in order. */
    get(key: TextKey, values?: NoValues, casing?: Casing): string;
    get(key: TextKey, values: readonly [Value, ...Value[]], casing?: Casing): TextSegment[];
    get(key: TextKey, values?: readonly Value[] | NoValues, casing?: Casing): string | TextSegment[];
    get(key: TextKey, values?: readonly Value[] | NoValues, casing?: Casing): string | TextSegment[] {
      const text = casify(textAt(this.s, key) ?? '', casing);
      if (!values || values.length === 0) return text;
      const texts = values.map((value) => textAt(this.s, String(value)) ?? String(value));
      const segments = cutAtMarkers(text, texts, this.italian);
      return segments.map(({ style, value }) => ({ style, value: casify(value, casing) }));
    }

    casify(text: unknown, casing?: Casing): string {
      return casify(text, casing);
    }

    /** The choices of a dropdown, in their order. */
    options(list: OptionListName): Option[] {
      return Object.values(entryAt(this.s, list) ?? {}) as unknown as Option[];
    }

    /** Offered to features: the label of a code; without a code, that of the choice that has none. */
    getDropdownInput(list: OptionListName, output?: string): string | undefined {
      return this.options(list).find((option) => option.output === output)?.input;
    }

    get links(): Record<LegalPage, string> {
      return legalPages(textLanguage(this.l));
    }

    get latamCountries(): readonly string[] {
      return LATAM_COUNTRIES;
    }

    /** Offered to features. */
    get spanish(): boolean {
      return this.l === 'es';
    }

    get italian(): boolean {
      return this.l === 'it';
    }
  },
);

function addTexts(code: string, texts: Dictionary): void {
  const shown = isKeyLanguage(code) ? keysAsTexts(texts) : texts;
  LanguageStore.s = mergeTexts(LanguageStore.s, shown);
  i18nInstance.addResourceBundle(code, DEFAULT_NAMESPACE, LanguageStore.s);
}

/** Shows texts, dates and numbers in a language, all in one change. */
function show(code: string, texts: Dictionary): void {
  addTexts(code, texts);
  i18nInstance.changeLanguage(code);
  locale.use(code);
  LanguageStore.l = code;
  document.documentElement.lang = textLanguage(code);
}

/** What somebody who asked for "en-GB" or "ca" gets; a record without a language asks for none. */
function resolve(language: unknown): string | undefined {
  const code = typeof language === 'string' ? /^[a-z]{2}/.exec(language.toLowerCase())?.[0] : undefined;
  return code && screenLanguage(code);
}

async function switchTo(language: unknown): Promise<void> {
  const code = resolve(language);
  if (!code || (code === LanguageStore.l && LanguageStore.complete)) return;
  // The features that were shown change with it: their texts can stand anywhere, in a toast too.
  const features = [...merged.keys()];
  const bundles = await Promise.all([loadTranslations(code), ...features.map((loader) => loader(code))]);
  runInAction(() => {
    for (const loader of features) merged.set(loader, code);
    show(code, mergeTexts(...bundles));
    LanguageStore.complete = true;
  });
}

async function addFeature(loader: Loader, language: string): Promise<void> {
  const texts = await loader(language);
  // A language that is gone meanwhile must not write over the new one.
  if (LanguageStore.l !== language) return;
  runInAction(() => {
    addTexts(language, texts);
    merged.set(loader, language);
  });
}

/** Loads what is missing of the language that is on screen by then: a choice made meanwhile stays. */
const loadRest = (language?: string) => inOrder(() => switchTo(LanguageStore.l ?? language));

/** How long the first screen has the network for itself. */
const HEAD_START = 3000;

/** Follows the user's language, or else the browser's: the first screen's texts at once, all others once it is there. */
async function start(): Promise<void> {
  const ownCode = resolve(storedUser()?.lang);
  const code = ownCode ?? resolve(navigator.languages?.[0] ?? navigator.language) ?? 'en';
  lastSwitch = loadStartTexts(code).then(
    (texts) => runInAction(() => show(code, texts)),
    () => undefined,
  );
  await lastSwitch;
  // Most browsers ask for a file that got lost only once: the words come with the page anew.
  const { type } = Object(performance.getEntriesByType('navigation')[0]);
  if (!LanguageStore.l && navigator.onLine && type !== 'reload') window.location.reload();
  if (LanguageStore.l) await sleep(HEAD_START);
  retryUntilAnswered(async () => {
    await loadRest(code);
    return LanguageStore.complete;
  });
}

declare global {
  /** Lets outside code, such as the phone's shell, change the language. */
  var changeAppLocale: (language: unknown) => Promise<void>;
}

globalThis.changeAppLocale = LanguageStore.init;
void start();
// Whoever is signed in soon needs every text. What fails here, the start asks for again.
session.onChange(() => void loadRest().catch(() => undefined));
