/*
 * The phone's back gesture closes what is open on a page, such as a dialog, before it leaves the page. The gesture is a
 * step back in the browser's history, so everything that is open has an entry there, on top of the page's own.
 */

/** Closes what is open. False says that it has to stay, such as the loader of a payment. */
type Close = () => unknown;

/** The topmost last. */
const open: Close[] = [];
/** The same for the page before, which stays on screen while the next one is on its way. */
const behind: Close[] = [];

/** What closes often makes room for the next dialog or another page: until then its entry stays. */
const QUIET_MS = 100;
/** No browser takes longer to go back on one page. */
const LONGEST_MOVE_MS = 500;

/** The page's own entry, as the routers know it. */
let pageEntry: string | undefined;
/** The number that the routers gave it. */
let pageIndex = 0;
/** Entries of what stays open after a step back: they lie ahead, and are still good. */
let ahead = 0;
/** Ends a move that nobody but this file knows of. */
let arrive: (() => void) | undefined;
let move: Promise<void> | undefined;
/** The browser is loading another document: a step back would call that off. */
let isLeaving = false;

const stepsOf = (state: unknown): number => Object(state).backSteps ?? 0;
const stepsHere = (): number => stepsOf(window.history.state);
const withoutSteps = (state: unknown): string => JSON.stringify({ ...Object(state), backSteps: undefined });

/** Moves over entries that only this file knows of. */
function moveBy(steps: number): Promise<void> {
  const wanted = stepsHere() + steps;
  move ??= new Promise<void>((resolve) => {
    arrive = resolve;
    window.history.go(steps);
    setTimeout(resolve, LONGEST_MOVE_MS);
  }).then(() => {
    arrive = undefined;
    move = undefined;
    // A browser that has stayed where it was isn't asked again.
    if (steps < 0 && stepsHere() > wanted)
      window.history.replaceState({ ...window.history.state, backSteps: wanted }, '');
  });
  return move;
}

/** The routers may have changed it since. */
function notePageEntry(): void {
  pageEntry = withoutSteps(window.history.state);
  pageIndex = Object(window.history.state).idx;
}

/** Gives the page as many entries as there are things open on it. */
function adjust(): void {
  if (isLeaving) return;
  const steps = stepsHere();
  const missing = open.length - steps;
  if (move) {
    void move.then(adjust);
  } else if (missing < 0) {
    void moveBy(missing);
  } else if (missing > 0 && ahead > 0) {
    // Browsers pass over pages that add entries which nobody has asked for.
    const known = Math.min(missing, ahead);
    ahead = 0;
    if (steps === 0) notePageEntry();
    const { state } = window.history;
    const { href } = window.location;
    void moveBy(known).then(() => {
      // The step back may have changed the address, as between the steps of a dialog.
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

/** Closes what lies above a step, unless something on the way has to stay. */
function closeDownTo(steps: number): void {
  for (const close of open.slice(steps).reverse()) if (close() === false) return;
}

// The routers have never heard of these entries: for them nothing moves.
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
      // What is open by then has stayed, or has a question.
      setTimeout(() => {
        adjust();
        ahead = 0;
      });
    } else if (!isHere && !move && event.isTrusted && [...behind, ...open].at(-1)?.() === false) {
      // Somebody has passed over several entries at once.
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
// The way back may lead to the page as it was.
window.addEventListener('pageshow', () => {
  isLeaving = false;
  setTimeout(adjust, QUIET_MS);
});

// The page may have been loaded anew while something was open.
setTimeout(adjust, QUIET_MS);

/** Whether the next step back closes something instead of leaving the page. */
export const hasBackHandler = (): boolean => open.length > 0;

/** Lets the next step back close what has just been opened. The answer is for when it has closed, whatever closed it. */
export function addBackHandler(close: Close): () => void {
  // The other document was none, such as a file to save.
  isLeaving = false;
  open.push(close);
  adjust();
  return () => {
    for (const list of [open, behind]) if (list.includes(close)) list.splice(list.indexOf(close), 1);
    setTimeout(adjust, QUIET_MS);
  };
}

/** Goes to another page. The way back from there leads to this one, not over what was open on it. */
export async function navigateFromPage(go: () => void): Promise<void> {
  if (isLeaving || (!move && stepsHere() === 0)) return go();
  while (move || stepsHere() > 0) await (move ?? moveBy(-stepsHere()));
  go();
  // What stays open on the next page can be closed there too.
  setTimeout(adjust, QUIET_MS);
}

/** Until the next page is there, the way back leads to the one on screen. The answer is for when it is. */
export function startPageTransition(): () => void {
  behind.push(...open.splice(0));
  notePageEntry();
  return () => {
    // Most of it closes with its page.
    setTimeout(() => {
      open.unshift(...behind.splice(0));
      adjust();
    }, QUIET_MS);
  };
}

/** A way over pages takes its time. Whoever asks for another page meanwhile gets it at the end of that. */
export function traverseHistory(go: () => void): void {
  move = new Promise<void>((resolve) => {
    // After the routers, which hear of it as well.
    window.addEventListener('popstate', () => setTimeout(resolve), { once: true, capture: true });
    setTimeout(resolve, LONGEST_MOVE_MS);
    go();
  }).then(() => {
    move = undefined;
  });
}

/** Closes all that can be closed. */
export function closeAll(): void {
  for (const close of [...behind, ...open].reverse()) close();
}

/** Whether the way back leads to a page of the app: the routers number the entries that they add. */
export const canGoBack = (): boolean => window.history.state?.idx > 0;
