import { autorun } from 'mobx';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { locale } from '@/lib/locale';
import { i18nInstance } from '@/lib/translation/i18nInstance';
import { session } from '@/services/session';
import { LanguageStore } from './LanguageStore';
import { cutAtMarkers } from './markedText';
import { runtimeKey } from './Texts';
import { createTranslationLoader } from './translationLoader';

const text = (key: string) => LanguageStore.get(runtimeKey(key));

/** Everything that speaks a language, as one word: a mixture shows at once. */
const spoken = () =>
  [
    LanguageStore.l,
    locale.language,
    i18nInstance.language,
    text('continue'),
    i18nInstance.t('continue'),
    LanguageStore.getDropdownInput('relationships', 'FAMILY'),
  ].join(' ');

const ENGLISH = 'en en en Continue Continue Family';
const SPANISH = 'es es es Continuar Continuar Familia';
const ITALIAN = 'it it it Continua Continua Famiglia';

beforeEach(() => LanguageStore.init('en'));

describe('switching', () => {
  it('changes texts, dates, lists and numbers at once', async () => {
    const seen: string[] = [];
    const stop = autorun(() => seen.push(spoken()));
    await LanguageStore.init('it-IT');
    await globalThis.changeAppLocale('ES');
    stop();
    expect(new Set(seen)).toEqual(new Set([ENGLISH, ITALIAN, SPANISH]));
    expect(document.documentElement.lang).toBe('es');
  });

  it.each([[undefined], [null], [7], [{}], [''], ['en-US'], ['EN']])(
    'changes nothing for %j',
    async (language) => {
      const dictionary = LanguageStore.s;
      await LanguageStore.init(language);
      expect(LanguageStore.s).toBe(dictionary);
    },
  );

  it('runs switches one after another, in their order', async () => {
    const seen: unknown[] = [];
    const stop = autorun(() => seen.push(LanguageStore.l));
    await Promise.all([LanguageStore.init('es'), LanguageStore.init('it')]);
    stop();
    expect(seen).toEqual(['en', 'es', 'it']);
  });

  it('keeps the choice when somebody signs in before its texts are there', async () => {
    const choice = LanguageStore.init('it');
    session.hold('token');
    session.hold('');
    await choice;
    await LanguageStore.init(undefined);
    expect(spoken()).toBe(ITALIAN);
  });

  it('gives everything in Spanish to Catalan readers, and in English to those whose texts we lack', async () => {
    await LanguageStore.init('ca');
    expect(spoken()).toBe(SPANISH);
    await LanguageStore.init('de-DE');
    expect(spoken()).toBe(ENGLISH);
  });

  it('shows English where a language leaves a text to it', async () => {
    await LanguageStore.init('it');
    expect(text('NavBar.items.help')).toBe('Faqs');
  });

  it('shows keys in the made-up language of development', async () => {
    await LanguageStore.init('xx');
    expect(text('Validation.min')).toBe('Validation.min');
    expect(LanguageStore.options('gender')[1]).toEqual({ input: 'gender.1.input', output: 'male' });
  });
});

describe('texts of features', () => {
  let online = true;
  let calls: string[] = [];
  let answers: (() => void)[] = [];

  /** A feature whose texts come when the test says so, the first time. */
  const slowFeature = (name: string) => {
    let isFirst = true;
    return async (language: string) => {
      calls.push(language);
      if (isFirst) await new Promise<void>((resolve) => answers.push(resolve));
      isFirst = false;
      return { [name]: { title: `${name} in ${language}` } };
    };
  };
  const feature = (name: string) => async (language: string) => {
    if (!online) throw new Error('offline');
    return { [name]: { title: `${name} in ${language}` } };
  };
  const answer = () => {
    for (const resolve of answers.splice(0)) resolve();
  };

  beforeEach(() => {
    calls = [];
    answers = [];
  });
  afterEach(() => {
    online = true;
  });

  it('come once for all who ask at the same time', async () => {
    const loader = slowFeature('Shared');
    const loads = [LanguageStore.load(loader), LanguageStore.load(loader)];
    expect([calls, LanguageStore.isLoaded(loader)]).toEqual([['en'], false]);
    answer();
    await Promise.all(loads);
    await LanguageStore.load(loader);
    expect([calls, LanguageStore.isLoaded(loader)]).toEqual([['en'], true]);
    answer();
  });

  it('change with the language, together with all others', async () => {
    const loader = feature('Following');
    await LanguageStore.load(loader);
    const seen = new Set<string>();
    const stop = autorun(() => seen.add(`${LanguageStore.l}: ${text('Following.title')}`));
    await LanguageStore.init('it');
    stop();
    expect([...seen]).toEqual(['en: Following in en', 'it: Following in it']);
    expect(LanguageStore.isLoaded(loader)).toBe(true);
  });

  it('keep the whole screen in its language when they fail to load in the new one', async () => {
    const loader = feature('Failing');
    await LanguageStore.load(loader);
    online = false;
    await expect(LanguageStore.init('it')).rejects.toThrow('offline');
    expect([spoken(), text('Failing.title')]).toEqual([ENGLISH, 'Failing in en']);
    online = true;
    await LanguageStore.init('es');
    expect([spoken(), text('Failing.title')]).toEqual([SPANISH, 'Failing in es']);
  });

  it('stay when the rest of the language arrives', async () => {
    const loader = feature('Early');
    LanguageStore.set('complete', false);
    const rest = LanguageStore.init('en');
    await LanguageStore.load(loader);
    await rest;
    expect([LanguageStore.isLoaded(loader), text('Early.title')]).toEqual([true, 'Early in en']);
  });

  it('are dropped when they arrive after their language has gone', async () => {
    const loader = slowFeature('Late');
    const late = LanguageStore.load(loader);
    await LanguageStore.init('it');
    answer();
    await late;
    expect([text('Late.title'), LanguageStore.isLoaded(loader)]).toEqual(['', false]);
  });

  it('are asked for again after a failure', async () => {
    const loader = feature('Again');
    online = false;
    await expect(LanguageStore.load(loader)).rejects.toThrow('offline');
    online = true;
    await LanguageStore.load(loader);
    expect(text('Again.title')).toBe('Again in en');
  });

  it('lie over English, also where they are empty', async () => {
    await LanguageStore.init('it');
    const loader = createTranslationLoader({
      en: async () => ({ Partial: { missing: 'English', empty: 'English', list: ['one', 'two'] } }),
      it: async () => ({ Partial: { empty: '', list: ['uno'] } }),
    });
    await LanguageStore.load(loader);
    expect([text('Partial.missing'), text('Partial.empty')]).toEqual(['English', '']);
    expect(LanguageStore.s.Partial).toHaveProperty('list', ['uno', 'two']);
  });
});

describe('get', () => {
  beforeAll(() =>
    LanguageStore.load(async () => ({
      Sample: {
        two: 'From && to $$ today',
        link: 'Read our ##',
        triple: '&&&',
        privacy: 'Privacy Policy',
      },
      'Sample.whole': 'Found whole',
    })),
  );

  const segments = (
    key: string,
    values: [string | number, ...(string | number)[]],
    casing?: 'upper' | 'start',
  ) => LanguageStore.get(runtimeKey(key), values, casing).map(({ style, value }) => `${style}|${value}`);

  it.each([
    [
      'values in order, one too many',
      'Sample.two',
      ['A', 1, 'C'],
      ['|From ', 'tfsb|A', '| to ', 'tfr|1', '| today'],
    ],
    ['too few values', 'Sample.two', ['A'], ['|From ', 'tfsb|A', '| to ', 'tfr|', '| today']],
    [
      'the key of a text',
      'Sample.link',
      ['Sample.privacy'],
      ['|Read our ', 'touchable violet|Privacy Policy', '|'],
    ],
    ['a name that is a namespace', 'Sample.link', ['Sample'], ['|Read our ', 'touchable violet|Sample', '|']],
    [
      'a name that every object has',
      'Sample.link',
      ['constructor.name'],
      ['|Read our ', 'touchable violet|constructor.name', '|'],
    ],
    ['markup in a name', 'Sample.link', ['<b>&&</b>'], ['|Read our ', 'touchable violet|<b>&&</b>', '|']],
    ['three marker characters', 'Sample.triple', ['A'], ['|', 'tfsb|A', '|&']],
    ['a text without markers', 'Sample.privacy', ['A'], ['|Privacy Policy']],
  ] as const)('fills in %s', (_, key, values, expected) => {
    expect(segments(key, [...values] as [string])).toEqual(expected);
  });

  it.each([
    ['il &&', '11 gen 2027', 'l’'],
    ['fino al &&', '08 gennaio 2027', 'fino all’'],
    ['dal &&', '8\u00a0mar 2027', 'dall’'],
    ['il &&', '18 gen 2027', 'il '],
    ['il &&', '8', 'il '],
  ])('runs "%s" and "%s" into one where Italian does', (text, value, before) => {
    expect(cutAtMarkers(text, [value], true)[0]).toEqual({ style: '', value: before });
  });

  it('writes text and values in a casing; one that drops punctuation drops the markers', () => {
    expect(segments('Sample.two', ['me', 'you'], 'upper')).toEqual([
      '|FROM ',
      'tfsb|ME',
      '| TO ',
      'tfr|YOU',
      '| TODAY',
    ]);
    expect(segments('Sample.two', ['me'], 'start')).toEqual(['|From To Today']);
  });

  it('is typed by the English texts', () => {
    // @ts-expect-error: a key without a text does not compile.
    expect(LanguageStore.get('Validation.none')).toBe('');
  });

  it('gives the empty text for a namespace, a list of options and a missing key', () => {
    expect(['Sample', 'gender', 'Sample.none', 'constructor.name', 'Sample.whole'].map(text)).toEqual([
      '',
      '',
      '',
      '',
      'Found whole',
    ]);
  });
});

describe('option lists', () => {
  it('stand in their order, with codes that are texts', () => {
    expect(LanguageStore.options('walletTypes').map(({ output }) => output)).toEqual([
      'ALL',
      'PAYMENT',
      'PAYOUT',
      'REFUND',
    ]);
    expect(LanguageStore.getDropdownInput('categories', '1')).toBe('Entertainment');
    expect(LanguageStore.getDropdownInput('categories', 1 as never)).toBeUndefined();
    expect(LanguageStore.getDropdownInput('gender')).toBe('None');
  });
});

it.each([
  ['en', '/uk/terms-of-use'],
  ['es', '/es/terms-of-use'],
  ['it', '/it/terms-of-use'],
  ['pt', '/us/terms-of-use'],
  ['ca', '/es/terms-of-use'],
])('knows the legal pages of "%s"', async (language, terms) => {
  await LanguageStore.init(language);
  expect(new URL(LanguageStore.links.tos).pathname.endsWith(terms)).toBe(true);
});

// Comes last: the second copy of the store switches the same date facility.
it('follows the browser at start, whatever its region', async () => {
  vi.resetModules();
  vi.spyOn(navigator, 'languages', 'get').mockReturnValue(['es-MX', 'en']);
  const fresh = (await import('./LanguageStore')).LanguageStore;
  expect([fresh.l, fresh.get('continue')]).toEqual([undefined, '']);
  await vi.waitFor(() => expect([fresh.l, fresh.get('continue')]).toEqual(['es', 'Continuar']), 5000);
});
