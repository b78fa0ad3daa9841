/*
 * The back button and the phone's back gesture close the topmost overlay, such as a dialog, before they leave
 * the page. For this, each open overlay has its own entry in the browser history, above that of the page.
 * Such an entry is a copy of the page's, with a count in `history.state.backSteps`.
 */

/** Closes an overlay. Returns false if it has to stay open, such as the loader of a payment. */
type Close = () => unknown;

/** Handlers of the open overlays, the topmost last. */
const open: Close[] = [];
/** Handlers of the previous page, which stays on screen until the next one has loaded. */
const behind: Close[] = [];

/**
 * Delay before unused entries are removed: a dialog that closes often opens another one, which can reuse its
 * entry.
 */
const QUIET_MS = 100;
/** Ends the wait for a traversal of the history if there is no `popstate` event. */
const LONGEST_MOVE_MS = 500;

/** State of the page's own history entry, as the routers set it. */
let pageEntry: string | undefined;
/** Index that the routers gave to that entry. */
let pageIndex = 0;
/** Number of entries that can be reused after the user went back and overlays stayed open. */
let ahead = 0;
/** Resolves a traversal that this module has started, and that the routers must not notice. */
let arrive: (() => void) | undefined;
let move: Promise<void> | undefined;
/** Whether the browser is loading another document. Traversing the history would cancel that. */
let isLeaving = false;

const stepsOf = (state: unknown): number => Object(state).backSteps ?? 0;
const stepsHere = (): number => stepsOf(window.history.state);
const withoutSteps = (state: unknown): string => JSON.stringify({ ...Object(state), backSteps: undefined });

/** Traverses the entries of overlays. */
function moveBy(steps: number): Promise<void> {
  const wanted = stepsHere() + steps;
  move ??= new Promise<void>((resolve) => {
    arrive = resolve;
    window.history.go(steps);
    setTimeout(resolve, LONGEST_MOVE_MS);
  }).then(() => {
    arrive = undefined;
    move = undefined;
    // If the browser ignored the call, corrects the count instead of trying again.
    if (steps < 0 && stepsHere() > wanted)
      window.history.replaceState({ ...window.history.state, backSteps: wanted }, '');
  });
  return move;
}

/** Called before entries are added, because the routers may have changed the state since. */
function notePageEntry(): void {
  pageEntry = withoutSteps(window.history.state);
  pageIndex = Object(window.history.state).idx;
}

/** Adds or removes history entries until there is one for each open overlay. */
function adjust(): void {
  if (isLeaving) return;
  const steps = stepsHere();
  const missing = open.length - steps;
  if (move) {
    void move.then(adjust);
  } else if (missing < 0) {
    void moveBy(missing);
  } else if (missing > 0 && ahead > 0) {
    // Reuses existing entries: browsers skip pages that add entries without a click.
    const known = Math.min(missing, ahead);
    ahead = 0;
    if (steps === 0) notePageEntry();
    const { state } = window.history;
    const { href } = window.location;
    void moveBy(known).then(() => {
      // Copies the URL too, because a back handler may have changed it, such as between the steps of a
      // dialog.
      if (stepsHere() === steps + known)
        window.history.replaceState({ ...state, backSteps: steps + known }, '', href);
      adjust();
    });
  } else {
    if (steps === 0) notePageEntry();
    for (let step = steps + 1; step <= open.length; step += 1) {
      window.history.pushState({ ...window.history.state, backSteps: step }, '');
    }
  }
}

/** Closes the overlays above an entry, the topmost first, until one has to stay open. */
function closeDownTo(steps: number): void {
  for (const close of open.slice(steps).reverse()) if (close() === false) return;
}

// The routers don't know the entries of overlays, so traversals between these are hidden from them.
window.addEventListener(
  'popstate',
  (event) => {
    const steps = stepsOf(event.state);
    const isHere = withoutSteps(event.state) === pageEntry;
    if (arrive) {
      event.stopImmediatePropagation();
      arrive();
    } else if (isHere && steps < open.length) {
      event.stopImmediatePropagation();
      ahead = open.length - steps;
      closeDownTo(steps);
      // An overlay that is still open has refused to close, or asks for confirmation.
      setTimeout(() => {
        adjust();
        ahead = 0;
      });
    } else if (!isHere && !move && event.isTrusted && [...behind, ...open].at(-1)?.() === false) {
      // The user went back over several entries at once, but the topmost overlay has to stay open: returns to
      // its entry.
      const way = pageIndex - Object(event.state).idx + open.length;
      if (!(way > 0)) return;
      event.stopImmediatePropagation();
      void moveBy(way).then(adjust);
    } else {
      setTimeout(adjust, QUIET_MS);
    }
  },
  true,
);

window.addEventListener('beforeunload', () => {
  isLeaving = true;
});
// The browser may restore this page from its back/forward cache.
window.addEventListener('pageshow', () => {
  isLeaving = false;
  setTimeout(adjust, QUIET_MS);
});

// After a reload, there can be entries of overlays that were open before.
setTimeout(adjust, QUIET_MS);

/** Whether going back closes an overlay instead of leaving the page. */
export const hasBackHandler = (): boolean => open.length > 0;

/**
 * Makes the next back navigation call `close`. Call the returned function when the overlay has closed, for
 * whatever reason.
 */
export function addBackHandler(close: Close): () => void {
  // The page is still in use, so the navigation was only a download.
  isLeaving = false;
  open.push(close);
  adjust();
  return () => {
    for (const list of [open, behind]) if (list.includes(close)) list.splice(list.indexOf(close), 1);
    setTimeout(adjust, QUIET_MS);
  };
}

/**
 * Navigates to another page. Removes the entries of open overlays first, so that going back from the next
 * page leads to this one.
 */
export async function navigateFromPage(go: () => void): Promise<void> {
  if (isLeaving || (!move && stepsHere() === 0)) return go();
  while (move || stepsHere() > 0) await (move ?? moveBy(-stepsHere()));
  go();
  // Overlays that stay open on the next page can be closed by going back there, too.
  setTimeout(adjust, QUIET_MS);
}

/**
 * Call this when the next page starts loading, and the returned function once it is shown. Meanwhile, going
 * back returns to the page on screen instead of closing its overlays.
 */
export function startPageTransition(): () => void {
  behind.push(...open.splice(0));
  notePageEntry();
  return () => {
    // Waits until the overlays of the previous page have closed with it.
    setTimeout(() => {
      open.unshift(...behind.splice(0));
      adjust();
    }, QUIET_MS);
  };
}

/** Traverses entries of the routers. Until that has finished, `navigateFromPage` delays other navigations. */
export function traverseHistory(go: () => void): void {
  move = new Promise<void>((resolve) => {
    // Resolves after the routers have handled the event.
    window.addEventListener('popstate', () => setTimeout(resolve), { once: true, capture: true });
    setTimeout(resolve, LONGEST_MOVE_MS);
    go();
  }).then(() => {
    move = undefined;
  });
}

/** Closes all overlays that can be closed. */
export function closeAll(): void {
  for (const close of [...behind, ...open].reverse()) close();
}

/** Whether going back stays in the app. The routers number the entries that they add. */
export const canGoBack = (): boolean => window.history.state?.idx > 0;
