import type { Rolldown } from 'vite';
import { textsChunkName } from './featureTexts.ts';
import { firstScreens, type Visitor } from './firstScreens.ts';
import { microFrontends } from './hostPage.ts';

type Context = Rolldown.ChunkingContext;

function collectDependencies(roots: string[], context: Context): Set<string> {
  const modules = new Set<string>();
  const add = (id: string) => {
    if (modules.has(id)) return;
    modules.add(id);
    context.getModuleInfo(id)?.importedIds.forEach(add);
  };
  roots.forEach(add);
  return modules;
}

/** Dependencies of these modules load before the app knows the user. */
const entries = ['src/app/main.tsx', ...microFrontends().map((folder) => `src/${folder}/index.ts`)];

let neededModules: Record<Visitor | 'start', Set<string>> | undefined;

const groups = ['start', 'guests', 'users', 'phones', 'wide'] as const;
type Group = (typeof groups)[number];

/**
 * The kind of visitor who needs a module when the app opens. Modules that both guests and users need belong
 * to `start`, because a separate file would cost more than it saves.
 */
function firstNeededBy(id: string, context: Context): Group | undefined {
  const dependenciesOf = (modules: string[]) =>
    collectDependencies(
      modules.map((module) => `${process.cwd()}/${module}`),
      context,
    );
  neededModules ??= {
    start: dependenciesOf(entries),
    guest: dependenciesOf(firstScreens.guest.code),
    user: dependenciesOf(firstScreens.user.code),
    wide: dependenciesOf(firstScreens.wide.code),
    phone: dependenciesOf(firstScreens.phone.code),
  };
  if (neededModules.start.has(id)) return 'start';
  const isNeededOnPhones = neededModules.phone.has(id);
  const isNeededOnWideScreens = neededModules.wide.has(id);
  const isNeededByUsers = neededModules.user.has(id);
  if (neededModules.guest.has(id))
    return isNeededByUsers || isNeededOnPhones || isNeededOnWideScreens ? 'start' : 'guests';
  if (isNeededByUsers || (isNeededOnPhones && isNeededOnWideScreens)) return 'users';
  if (isNeededOnPhones) return 'phones';
  return isNeededOnWideScreens ? 'wide' : undefined;
}

/** Chunk name of a package, such as "package-dayjs". */
const packageChunkName = (id: string) =>
  `package-${/.*node_modules\/(?:@([^/]+)\/)?([^/]+)/.exec(id)?.slice(1).filter(Boolean).join('-')}`;

/** Chunk name for the texts that a visitor needs first, such as "phone.it". */
function firstTextsChunkName(id: string): string | null {
  for (const [visitor, { texts }] of Object.entries(firstScreens))
    for (const module of texts) {
      const [prefix = '', suffix = ''] = module.split('*');
      const language = id.split(`/${prefix}`)[1]?.replace(suffix, '');
      if (language?.length === 2) return `${visitor}.${language}`;
    }
  return null;
}

/**
 * The screens that users most often open from the home page. Each gets its own chunk, and code that they
 * share gets separate chunks.
 */
const nextScreens = {
  group: 'src/groups/page/PostPage.tsx',
  search: 'src/mf-network/search/SearchPage.tsx',
  mine: 'src/mf-network/mine/MySharingsPage.tsx',
  wallet: 'src/wallet/page/AccountWallet.tsx',
};

let nextModules: [screen: string, needed: Set<string>][] | undefined;

function nextNeededBy(id: string, context: Context): string | null {
  nextModules ??= Object.entries(nextScreens).map(([screen, module]) => [
    screen,
    collectDependencies([`${process.cwd()}/${module}`], context),
  ]);
  return nextModules.find(([, needed]) => needed.has(id))?.[0] ?? null;
}

const ifNeededNext = (name: string) => (id: string, context: Context) => nextNeededBy(id, context) && name;

/** Whether a module may share a chunk with others. Entry points and texts have their own chunks. */
const isShareable = (id: string) =>
  id.includes('/src/') &&
  !/\/src\/(app\/main|i18n\/options\/|.*[tT]exts\/|mf-[a-z]+\/(index|screens))/.test(id);

/** Modules outside of features, except card payments, which need the provider's large library. */
const isOutsideFeatures = (id: string) =>
  /\/src\/(lib|services|device|icons|kit|i18n|stores|ui)\/(?!payment)/.test(id) && isShareable(id);

/**
 * Groups code by the screens that need it, so that a new import in one feature doesn't slow down others. In
 * order of priority:
 * - code of the first screens
 * - code of the next screens, in few files, because each request takes time on a slow connection
 * - code that exactly the same screens share
 *
 * Modules are never merged only because they are small: files with circular imports would run before their
 * dependencies have loaded.
 */
export const chunkGroups: Rolldown.CodeSplittingGroup[] = [
  { name: 'libraries', test: /node_modules/, tags: ['$initial'], priority: 15 },
  // A group includes the dependencies of its modules, so the code that everybody needs comes first.
  ...groups.map(
    (name, index): Rolldown.CodeSplittingGroup => ({
      name: (id, context) => (firstNeededBy(id, context) === name ? name : null),
      debugName: name,
      test: isShareable,
      priority: 13 - index,
    }),
  ),
  { name: firstTextsChunkName, debugName: 'first texts', priority: 8 },
  // Separate, so that screens without dates don't load the date library.
  { name: 'dates', test: /\/node_modules\/dayjs\/|\/src\/kit\/MomentStore/, priority: 7 },
  { name: ifNeededNext('parts'), debugName: 'parts', test: isOutsideFeatures, minShareCount: 2, priority: 6 },
  { name: ifNeededNext('stores'), debugName: 'stores', test: isShareable, minShareCount: 10, priority: 5 },
  { name: nextNeededBy, debugName: 'next', test: isShareable, priority: 4 },
  { name: 'common', test: isShareable, minShareCount: 8, entriesAware: true, priority: 3 },
  { name: 'shared', test: isShareable, minShareCount: 2, entriesAware: true, priority: 2 },
  { name: packageChunkName, debugName: 'packages', test: /node_modules/, minShareCount: 2, priority: 1 },
];

export const GUEST_CHUNKS = /\/(start|guests)-[\w-]+\.js$/;

/** Chunks whose code runs almost entirely when the app opens. */
export const FIRST_CODE = /\/(libraries|start|guests|users|phones)-[\w-]{8}\.js$/;

/**
 * Chunks with many importers. They are imported by stable names, so that a change doesn't rename all
 * importers. The import map with these names is part of every start, so the list is short.
 */
export const STABLE_CHUNKS = /^(libraries|start|guests|users|phones|wide|dates|parts|stores|common)\b/;

/**
 * The folder decides how a chunk is cached: the service worker downloads all of `static`, but texts and
 * micro-frontends only when they are used.
 */
export function chunkFileName({ name, moduleIds, facadeModuleId }: Rolldown.PreRenderedChunk): string {
  if (/^(guest|user|phone|wide)\.../.test(name)) return 'texts/[name]-[hash].js';
  const [, owner, language] = /\/src\/(mf-[a-z]+)\/texts\/(..)\.ts$/.exec(facadeModuleId ?? '') ?? [];
  if (owner) return `texts/${owner}.${language}-[hash].js`;
  const texts = textsChunkName(facadeModuleId);
  if (texts) return `texts/${texts}-[hash].js`;
  const sourceModules = moduleIds.filter((id) => id.includes('/src/'));
  const microFrontend = /\/src\/(mf-[a-z]+)\//.exec(sourceModules[0] ?? '')?.[1];
  const isMicroFrontendOnly =
    microFrontend && sourceModules.every((id) => id.includes(`/src/${microFrontend}/`));
  // The bundler appends the names of all importers to the group's name.
  return `${isMicroFrontendOnly ? microFrontend : 'static/js'}/${name.split('~')[0]}-[hash].js`;
}
