import { tabStorage } from './tabStorage';

/*
 * What lies on the way back. Browsers don't tell, so what is known of each page is kept under the number that the routers
 * give to its entry in the history.
 */

/** How high a stretch of a list was when it was last measured, and whether somebody had it in view. */
export interface ListSegment {
  height: number;
  isNear: boolean;
}

/** What a list keeps for whoever comes back to it: its stretches by their first row, and how far a row of cards was moved. */
interface ListMemory {
  stretches: Record<number, ListSegment>;
  left?: number;
}

/** Something that can be pressed, and how far down the window it was. */
export interface ScrollAnchor {
  name: string;
  top: number;
}

interface VisitedPage {
  path: string;
  /** How far down it was. */
  top?: number;
  /** By which the place is found again although the page has grown above it. */
  landmark?: ScrollAnchor | undefined;
  lists: Record<string, ListMemory>;
  /** What the keyboard has pressed there: its text, and which it is of those that say the same. */
  pressed?: { name: string; index: number } | undefined;
  /** What was being filled in there is kept under this name. */
  draft?: string | undefined;
  /** The page whose entry it has taken: a way back may take that over again. */
  replaced?: VisitedPage | undefined;
}

const KEY = 'pageTrail';

/** None where the browser keeps nothing across a reload, or somebody has opened the address anew. */
function readTrail(): (VisitedPage | null)[] {
  try {
    return (window.history.state && JSON.parse(tabStorage.get(KEY) ?? '')) || [];
  } catch {
    return [];
  }
}

const pages = readTrail();
const save = () => tabStorage.set(KEY, JSON.stringify(pages));
window.addEventListener('pagehide', save);

const here = (): number => window.history.state?.idx ?? 0;

/** Rises with every page that is left: whoever comes back to one begins another visit. */
let visit = 0;
let visited = window.location.pathname;

function followVisits(): void {
  const { pathname } = window.location;
  if (pathname !== visited) visit += 1;
  visited = pathname;
}
window.addEventListener('popstate', followVisits, true);

/** Gives what to ask later: whether the visit of the open page has lasted. */
export function trackVisit(): () => boolean {
  followVisits();
  const own = visit;
  return () => {
    followVisits();
    return own === visit;
  };
}

function note(page: VisitedPage): void {
  followVisits();
  pages.length = here();
  pages.push(page);
  save();
}

/** Another query may be all that changes: then page and lists stay. */
const ofSamePage = (page: VisitedPage | null | undefined) =>
  page?.path === window.location.pathname ? page : undefined;

const newPage = (): VisitedPage => ({ path: window.location.pathname, lists: {} });

/** To be called when a router starts, and for each entry that it changes. */
export function recordEntry(): void {
  const before = pages[here()];
  // What was being filled in there has been left.
  const replaced = before ? { ...before, draft: undefined, replaced: undefined } : undefined;
  note(ofSamePage(before) ?? ofSamePage(before?.replaced) ?? { ...newPage(), replaced });
}

/** To be called for each entry that a router adds. */
export const recordNewEntry = (): void =>
  note({ ...newPage(), lists: ofSamePage(pages[here() - 1])?.lists ?? {} });

/** What is kept of the page whose address stands in the browser. */
export function currentEntry(): VisitedPage {
  const page = ofSamePage(pages[here()]) ?? newPage();
  pages[here()] = page;
  return page;
}

/** Names what is being filled in on this page: who reloads it, or comes back to it, goes on with that. */
export function setDraftName(draft: string): void {
  currentEntry().draft = draft;
  save();
}

/** What a list keeps with its page; the name tells it from the page's other lists. */
export function currentListState(name: string): ListMemory {
  const { lists } = currentEntry();
  lists[name] ??= { stretches: {} };
  return lists[name];
}

/** Whether the user has come back to this page. Inside a page the router calls every way to it a step back. */
export const isBackNavigation = (): boolean => here() < pages.length - 1;

/** The host page loads anew what the browser has kept: that is a way back, too. */
const KEPT_KEY = 'cameBack';
const wasKept = tabStorage.get(KEPT_KEY) !== null;
tabStorage.remove(KEPT_KEY);

/** The way back has led here from another site, or from where the app was opened anew. */
const hasBegunByBack = (): boolean =>
  visit === 0 && (wasKept || Object(performance.getEntriesByType('navigation')[0]).type === 'back_forward');

/** Whether somebody has asked for the page that stands: nobody does who only passes by on the way back. */
export const isForwardNavigation = (): boolean => !isBackNavigation() && !hasBegunByBack();

/** How many steps lead back to the page with which the app began here. */
export const stepsToFirst = here;

/** How many steps lead back over the pages of a way to the one before them, and which one that is. */
export function findEntryBefore(isOfWay: (path: string) => boolean): {
  steps: number;
  path: string | undefined;
} {
  const before = pages.slice(0, here()).findLastIndex((page) => !page || !isOfWay(page.path));
  return { steps: here() - before, path: pages[before]?.path };
}

/** How many steps lead back to a page over those below its path alone; 0 when the user came another way. */
export function stepsBackTo(path: string): number {
  const before = findEntryBefore((page) => page.includes(`${path}/`));
  return before.path?.endsWith(path) ? before.steps : 0;
}
