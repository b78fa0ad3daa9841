import { tabStorage } from './tabStorage';

/*
 * What the app knows about the pages in the browser history, such as their scroll positions. Browsers don't
 * provide this, so it is stored by the index that the routers give to each history entry.
 */

/** Last measured height of a part of a list, and whether that part was near the viewport. */
export interface ListSegment {
  height: number;
  isNear: boolean;
}

/**
 * State of a list, to restore it when the user returns: its parts by the index of their first row, and the
 * horizontal scroll position.
 */
interface ListMemory {
  stretches: Record<number, ListSegment>;
  left?: number;
}

/**
 * Link or button whose position on screen is restored: its text, and its distance from the top of the
 * viewport.
 */
export interface ScrollAnchor {
  name: string;
  top: number;
}

interface VisitedPage {
  path: string;
  /** Vertical scroll position. */
  top?: number;
  /** Finds the scroll position again if content above it has changed. */
  landmark?: ScrollAnchor | undefined;
  lists: Record<string, ListMemory>;
  /**
   * Link or button that the user last activated by keyboard: its text, and its index among those with the
   * same text.
   */
  pressed?: { name: string; index: number } | undefined;
  /** Name of the saved draft of the page's form. */
  draft?: string | undefined;
  /**
   * Page that this one replaced in the same history entry. Restored if the user returns to it by another
   * replacement.
   */
  replaced?: VisitedPage | undefined;
}

const KEY = 'pageTrail';

/** Empty if the browser blocks storage, or if the user has entered the URL instead of reloading. */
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

/** Incremented with each page that the user leaves, so returning to a page starts another visit. */
let visit = 0;
let visited = window.location.pathname;

function followVisits(): void {
  const { pathname } = window.location;
  if (pathname !== visited) visit += 1;
  visited = pathname;
}
window.addEventListener('popstate', followVisits, true);

/** Returns a function that is true as long as the user has not left the current page. */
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

/** Ignores the query, so that a page keeps its state when only the query changes. */
const ofSamePage = (page: VisitedPage | null | undefined) =>
  page?.path === window.location.pathname ? page : undefined;

const newPage = (): VisitedPage => ({ path: window.location.pathname, lists: {} });

/** Call this when a router starts, and whenever it replaces an entry. */
export function recordEntry(): void {
  const before = pages[here()];
  // The draft is dropped, because the user has left the form.
  const replaced = before ? { ...before, draft: undefined, replaced: undefined } : undefined;
  note(ofSamePage(before) ?? ofSamePage(before?.replaced) ?? { ...newPage(), replaced });
}

/** Call this whenever a router adds an entry. */
export const recordNewEntry = (): void =>
  note({ ...newPage(), lists: ofSamePage(pages[here() - 1])?.lists ?? {} });

/** State of the current page. */
export function currentEntry(): VisitedPage {
  const page = ofSamePage(pages[here()]) ?? newPage();
  pages[here()] = page;
  return page;
}

/** Links the current page to a saved draft, which is restored after a reload or when the user returns. */
export function setDraftName(draft: string): void {
  currentEntry().draft = draft;
  save();
}

/** State of a list on the current page. `name` distinguishes it from other lists of the page. */
export function currentListState(name: string): ListMemory {
  const { lists } = currentEntry();
  lists[name] ??= { stretches: {} };
  return lists[name];
}

/**
 * Whether the user has returned to this page by going back. The router's navigation type doesn't tell: it is
 * also "POP" after navigation inside a micro-frontend.
 */
export const isBackNavigation = (): boolean => here() < pages.length - 1;

/** Set in `index.html` when it reloads a page from the back/forward cache. */
const KEPT_KEY = 'cameBack';
const wasKept = tabStorage.get(KEPT_KEY) !== null;
tabStorage.remove(KEPT_KEY);

/** Whether the user has returned to the app by going back, such as from another site. */
const hasBegunByBack = (): boolean =>
  visit === 0 && (wasKept || Object(performance.getEntriesByType('navigation')[0]).type === 'back_forward');

/** Whether the user has opened this page, instead of returning to it or passing it by going back. */
export const isForwardNavigation = (): boolean => !isBackNavigation() && !hasBegunByBack();

/** Number of steps back to the first page of the app. */
export const stepsToFirst = here;

/** Finds the last page before a flow, such as a payout, and the number of steps back to it. */
export function findEntryBefore(isOfWay: (path: string) => boolean): {
  steps: number;
  path: string | undefined;
} {
  const before = pages.slice(0, here()).findLastIndex((page) => !page || !isOfWay(page.path));
  return { steps: here() - before, path: pages[before]?.path };
}

/** Number of steps back to a page, if the user has only visited its subpages since. Otherwise 0. */
export function stepsBackTo(path: string): number {
  const before = findEntryBefore((page) => page.includes(`${path}/`));
  return before.path?.endsWith(path) ? before.steps : 0;
}
