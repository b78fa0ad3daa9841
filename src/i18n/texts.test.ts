import { expect, it } from 'vitest';
import { type Dictionary, entryAt, type TextEntry } from '@/lib/translation/dictionary';
import { LANGUAGES } from '@/lib/translation/languages';

/** The keys and namespaces that only some languages have; every other key is in all four. */
const LANGUAGES_OF: Record<string, string> = {
  'Error.Generic.SomethingWrongNew': 'en',
  'NavBar.items.help': 'en pt',
  'JanuarySales.PromoBanner.expiration': 'en pt',
  'Form.ssn.placeholder': 'en pt',
  'Form.ssn.title': 'en pt',
  'Form.state.placeholder': 'en pt',
  'Form.state.title': 'en pt',
  AuthVerifyModal: 'en pt',
  'Error.BANK_ACCOUNT_ALREADY_SAVED': 'en es it',
  'Profile.headerTrustV2': 'en es it',
  'ServiceForm.subscription': 'en es pt',
  'EndModal.description': 'en it pt',
  'DocumentStatusBanner.PENDING.NID': 'en it pt',
  'DocumentStatusBanner.REJECTED.NID': 'en it pt',
  'DocumentStatusBanner.VERIFIED.NID': 'en it pt',
  'WithdrawDocumentInstructions.Accepted.documents.NID': 'en it pt',
  'WithdrawDocumentUpload.documents.NID': 'en it pt',
  'Error.VerifyIBANModal.alreadyVerified': 'es',
  'Sharings.experiences': 'es it',
  DisneyPlus: 'it',
  'FullNetwork.posts': 'it',
  'PostCardTopBadge.pending_payment': 'it',
  'Sharings.eCreated': 'it',
  'Sharings.eJoined': 'it',
  'Contacts.incoming': 'pt',
  'Contacts.invited': 'pt',
  'ContactsModule.requests': 'pt',
};

function languagesOf(key: string): readonly string[] {
  const listed = Object.keys(LANGUAGES_OF).find((name) => key === name || key.startsWith(`${name}.`));
  return listed ? (LANGUAGES_OF[listed] ?? '').split(' ') : LANGUAGES;
}

function textsOf(entry: TextEntry, key: string): [string, string][] {
  if (typeof entry === 'string') return [[key, entry]];
  return Object.entries(entry).flatMap(([name, inner]) => textsOf(inner, key ? `${key}.${name}` : name));
}

/** What a reader fills in: the markers in their order, the named values and the tags. */
const slotsOf = (text: string) =>
  [
    ...(text.match(/££|\$\$|%%|&&|##|§§/g) ?? []),
    ...[...new Set(text.match(/\{\{.*?\}\}/g)?.map((name) => name.replaceAll(' ', '')))].sort(),
    ...(text.match(/<\/?[\w-]+/g) ?? []).sort(),
  ].join(' ');

/** The four files of a namespace here, or of a feature's own bundle, stand in one folder `texts`. */
const files = import.meta.glob<Dictionary>(
  ['/src/**/texts/**/{en,es,it,pt,inEnglish}.ts', '/src/i18n/firstTexts/**/{en,es,it,pt,inEnglish}.ts'],
  {
    eager: true,
    import: 'default',
  },
);

/** Texts that components carry themselves, all languages in one object. */
const carried = import.meta.glob<Record<string, Record<string, Dictionary>>>('/src/**/?*Texts.ts', {
  eager: true,
});

const texts = new Map<string, Record<string, string>>();

function collect(prefix: string, language: string, dictionary: Dictionary) {
  for (const [key, text] of textsOf(dictionary, prefix)) {
    texts.set(key, { ...texts.get(key), [language]: text });
  }
}

for (const [path, dictionary] of Object.entries(files)) {
  // The folder's namespace begins the key. A micro-frontend has none.
  const [, folder = '', namespace = '', language = ''] =
    /^(.*\/\w*[tT]exts)\/(?:(.+)\/)?(\w+)\.ts$/.exec(path) ?? [];
  collect(namespace === '_top' ? '' : namespace || folder, language, dictionary);
}
for (const [path, exported] of Object.entries(carried)) {
  for (const languages of Object.values(exported)) {
    for (const [language, dictionary] of Object.entries(languages)) collect(path, language, dictionary);
  }
}

it('every language has every text, or leaves it to English where that is meant', () => {
  const faults: string[] = [];
  for (const [key, { inEnglish, ...byLanguage }] of texts) {
    const english = byLanguage.en ?? inEnglish;
    for (const language of LANGUAGES) {
      const text = language === 'en' ? english : byLanguage[language];
      if (text !== undefined) continue;
      if (languagesOf(key).includes(language)) faults.push(`${key} is missing in "${language}"`);
      else if (english !== undefined && inEnglish === undefined) {
        faults.push(`${key} is left to English by "${language}": move its English text to inEnglish.ts`);
      }
    }
  }
  expect([...new Set(faults)]).toEqual([]);
});

it('every language takes the same values and tags', () => {
  const faults: string[] = [];
  for (const [key, { inEnglish, en = inEnglish, ...others }] of texts) {
    if (en === undefined) continue;
    for (const [language, text] of Object.entries(others)) {
      if (slotsOf(text) === slotsOf(en)) continue;
      faults.push(`${key} takes "${slotsOf(en)}" in English and "${slotsOf(text)}" in "${language}"`);
    }
  }
  expect(faults).toEqual([]);
});

/** The folders that hold a text: "/src/i18n/firstTexts". */
function foldersOf(key: string): string[] {
  const [namespace, ...rest] = key.split('.');
  return Object.entries(files)
    .filter(([path, texts]) => path.endsWith(`/${namespace}/en.ts`) && entryAt(texts, rest.join('.')))
    .map(([path]) => path.split('/').slice(0, -2).join('/'));
}

/** The keys that a source names, also those to which a toast adds its namespace. */
const keysIn = (source: string): string[] => [
  ...[...source.matchAll(/['"`]([A-Z]\w*\.[\w.]+)/g)].map(([, key = '']) => key),
  ...[...source.matchAll(/ToastStore\.(error|success)\(\s*'([\w.]+)'/g)].map(
    ([, kind, key]) => `${kind === 'error' ? 'Error' : 'Success'}.${key}`,
  ),
];

it('every text is at hand where it is shown', () => {
  const sources = import.meta.glob<string>(
    ['/src/**/*.{ts,tsx}', '!/src/**/*.{test,gallery}.*', '!/src/i18n/**', '!/src/mf-*/**'],
    { eager: true, query: '?raw', import: 'default' },
  );
  // Guests read these, before the rest of the app's texts is there.
  const isForGuests = (path: string) => /^\/src\/(auth|app\/(errors|gates|guest)|ui\/overlays)\//.test(path);
  const faults = Object.entries(sources).flatMap(([path, source]) =>
    keysIn(source).flatMap((key) => {
      const folders = foldersOf(key);
      const isAtHand = (folder: string) =>
        folder === '/src/i18n/firstTexts' ||
        (folder === '/src/i18n/texts' && !isForGuests(path)) ||
        path.startsWith(folder.replace(/texts$/, ''));
      return folders.length && !folders.some(isAtHand) ? `${path} shows ${key} of ${folders}` : [];
    }),
  );
  expect([...new Set(faults)]).toEqual([]);
});
