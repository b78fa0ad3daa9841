import type { Rolldown } from 'vite';
import { textsChunkName } from './featureTexts.ts';
import { firstScreens, type Visitor } from './firstScreens.ts';
import { microFrontends } from './hostPage.ts';

type Context = Rolldown.ChunkingContext;

/** A module with all that has to be there before it can run. */
function closureOf(roots: string[], context: Context): Set<string> {
  const found = new Set<string>();
  const add = (id: string) => {
    if (found.has(id)) return;
    found.add(id);
    context.getModuleInfo(id)?.importedIds.forEach(add);
  };
  roots.forEach(add);
  return found;
}

/** What these need is there before the app knows who has come. */
const entries = ['src/app/main.tsx', ...microFrontends().map((folder) => `src/${folder}/index.ts`)];

let sets: Record<Visitor | 'start', Set<string>> | undefined;

const groups = ['start', 'guests', 'users', 'phones', 'wide'] as const;
type Group = (typeof groups)[number];

/**
 * Who needs a module as soon as the app opens. What is needed by guests and users comes with the start: a file of its own
 * would weigh more, and neither pays for the other.
 */
function firstNeededBy(id: string, context: Context): Group | undefined {
  const closure = (modules: string[]) =>
    closureOf(
      modules.map((module) => `${process.cwd()}/${module}`),
      context,
    );
  sets ??= {
    start: closure(entries),
    guest: closure(firstScreens.guest.code),
    user: closure(firstScreens.user.code),
    wide: closure(firstScreens.wide.code),
    phone: closure(firstScreens.phone.code),
  };
  if (sets.start.has(id)) return 'start';
  const isPhones = sets.phone.has(id);
  const isWide = sets.wide.has(id);
  const isUsers = sets.user.has(id);
  if (sets.guest.has(id)) return isUsers || isPhones || isWide ? 'start' : 'guests';
  if (isUsers || (isPhones && isWide)) return 'users';
  if (isPhones) return 'phones';
  return isWide ? 'wide' : undefined;
}

/** "package-dayjs": the file of a library that several screens use. */
const packageOf = (id: string) =>
  `package-${/.*node_modules\/(?:@([^/]+)\/)?([^/]+)/.exec(id)?.slice(1).filter(Boolean).join('-')}`;

/** "phone.it": all texts in one language that a visitor needs first. */
function firstTexts(id: string): string | null {
  for (const [visitor, { texts }] of Object.entries(firstScreens))
    for (const module of texts) {
      const [before = '', after = ''] = module.split('*');
      const language = id.split(`/${before}`)[1]?.replace(after, '');
      if (language?.length === 2) return `${visitor}.${language}`;
    }
  return null;
}

/** Where most people go from the home: one file a screen, and what others share with it apart. */
const nextScreens = {
  group: 'src/groups/page/PostPage.tsx',
  search: 'src/mf-network/search/SearchPage.tsx',
  mine: 'src/mf-network/mine/MySharingsPage.tsx',
  wallet: 'src/wallet/page/AccountWallet.tsx',
};

let next: [screen: string, needed: Set<string>][] | undefined;

/** The first of the next screens that needs a module. */
function nextNeededBy(id: string, context: Context): string | null {
  next ??= Object.entries(nextScreens).map(([screen, module]) => [
    screen,
    closureOf([`${process.cwd()}/${module}`], context),
  ]);
  return next.find(([, needed]) => needed.has(id))?.[0] ?? null;
}

const ifNext = (name: string) => (id: string, context: Context) => nextNeededBy(id, context) && name;

/** Entries and texts keep files of their own. */
const isShareable = (id: string) =>
  id.includes('/src/') &&
  !/\/src\/(app\/main|i18n\/options\/|.*[tT]exts\/|mf-[a-z]+\/(index|screens))/.test(id);

/** What no feature owns, but for paying by card: the provider's library is heavy. */
const isPart = (id: string) =>
  /\/src\/(lib|services|device|icons|kit|i18n|stores|ui)\/(?!payment)/.test(id) && isShareable(id);

/**
 * Code is grouped by who needs it, so that what one feature takes into use makes nobody else's start heavier: first what
 * the first screens need, then what the next ones do, in few files, because on a slow line each request costs more than
 * its bytes; then what is shared by exactly the same screens. Modules are never put together for their size alone:
 * files that need each other would run before what they need is there.
 */
export const chunkGroups: Rolldown.CodeSplittingGroup[] = [
  { name: 'libraries', test: /node_modules/, tags: ['$initial'], priority: 15 },
  // A group takes along what its modules need, so what everybody needs is taken first.
  ...groups.map(
    (name, index): Rolldown.CodeSplittingGroup => ({
      name: (id, context) => (firstNeededBy(id, context) === name ? name : null),
      debugName: name,
      test: isShareable,
      priority: 13 - index,
    }),
  ),
  { name: firstTexts, debugName: 'first texts', priority: 8 },
  // On their own, or small parts that need dates would bring all of it to screens without any.
  { name: 'dates', test: /\/node_modules\/dayjs\/|\/src\/kit\/MomentStore/, priority: 7 },
  { name: ifNext('parts'), debugName: 'parts', test: isPart, minShareCount: 2, priority: 6 },
  { name: ifNext('stores'), debugName: 'stores', test: isShareable, minShareCount: 10, priority: 5 },
  { name: nextNeededBy, debugName: 'next', test: isShareable, priority: 4 },
  { name: 'common', test: isShareable, minShareCount: 8, entriesAware: true, priority: 3 },
  { name: 'shared', test: isShareable, minShareCount: 2, entriesAware: true, priority: 2 },
  { name: packageOf, debugName: 'packages', test: /node_modules/, minShareCount: 2, priority: 1 },
];

/** The chunks that a guest loads. */
export const LOG_IN = /\/(start|guests)-[\w-]+\.js$/;

/** The chunks of which nearly everything runs as soon as the app opens. */
export const FIRST_CODE = /\/(libraries|start|guests|users|phones)-[\w-]{8}\.js$/;

/**
 * The chunks that many others need. These find them by names that don't change: a change in one renames nobody else. The
 * list of these names comes with every start, so it is short.
 */
export const HUBS = /^(libraries|start|guests|users|phones|wide|dates|parts|stores|common)\b/;

/**
 * Where a chunk lies decides who keeps it: the worker brings all of `static` to the phone, the texts of one language
 * and the micro-frontends only when they are used.
 */
export function chunkFileName({ name, moduleIds, facadeModuleId }: Rolldown.PreRenderedChunk): string {
  if (/^(guest|user|phone|wide)\.../.test(name)) return 'texts/[name]-[hash].js';
  const [, owner, language] = /\/src\/(mf-[a-z]+)\/texts\/(..)\.ts$/.exec(facadeModuleId ?? '') ?? [];
  if (owner) return `texts/${owner}.${language}-[hash].js`;
  const texts = textsChunkName(facadeModuleId);
  if (texts) return `texts/${texts}-[hash].js`;
  const own = moduleIds.filter((id) => id.includes('/src/'));
  const microFrontend = /\/src\/(mf-[a-z]+)\//.exec(own[0] ?? '')?.[1];
  const isAlone = microFrontend && own.every((id) => id.includes(`/src/${microFrontend}/`));
  // The bundler adds to the group's name everybody who shares the chunk.
  return `${isAlone ? microFrontend : 'static/js'}/${name.split('~')[0]}-[hash].js`;
}
