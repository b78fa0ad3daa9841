/*
 * The phone's back gesture closes what is open on a page, such as a dialog, before it leaves the page. The gesture is a
 * step back in the browser's history, so everything that is open has an entry there, on top of the page's own.
 */

/** How to close what is open, the topmost last. */
const open: (() => void)[] = [];

/** What closes often makes room for the next dialog or another page: until then its entry stays. */
const QUIET_MS = 100;
/** No browser takes longer to go back on one page. */
const LONGEST_MOVE_MS = 500;

/** The page's own entry, as the routers know it. */
let pageEntry: string | undefined;
/** Ends a move that nobody but this file knows of. */
let arrive: (() => void) | undefined;
let move: Promise<void> | undefined;
/** The browser is loading another document: a step back would call that off. */
let isLeaving = false;

const stepsOf = (state: unknown): number => Object(state).backSteps ?? 0;
const stepsHere = (): number => stepsOf(window.history.state);
const withoutSteps = (state: unknown): string => JSON.stringify({ ...Object(state), backSteps: undefined });

function goBack(steps: number): Promise<void> {
  const left = stepsHere() - steps;
  move ??= new Promise<void>((resolve) => {
    arrive = resolve;
    window.history.go(-steps);
    setTimeout(resolve, LONGEST_MOVE_MS);
  }).then(() => {
    arrive = undefined;
    move = undefined;
    // A browser that has stayed where it was isn't asked again.
    if (stepsHere() > left) window.history.replaceState({ ...window.history.state, backSteps: left }, '');
  });
  return move;
}

/** Gives the page as many entries as there are things open on it. */
function adjust(): void {
  const steps = stepsHere();
  if (isLeaving) return;
  if (move) {
    void move.then(adjust);
  } else if (steps > open.length) {
    void goBack(steps - open.length);
  } else {
    if (steps === 0) pageEntry = withoutSteps(window.history.state);
    for (let step = steps + 1; step <= open.length; step += 1) {
      window.history.pushState({ ...window.history.state, backSteps: step }, '');
    }
  }
}

// The routers have never heard of these entries: for them nothing moves.
window.addEventListener(
  'popstate',
  (event) => {
    const steps = stepsOf(event.state);
    if (arrive) {
      event.stopImmediatePropagation();
      arrive();
    } else if (steps < open.length && withoutSteps(event.state) === pageEntry) {
      event.stopImmediatePropagation();
      for (const close of open.splice(steps).reverse()) close();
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
export const hasBackStep = (): boolean => open.length > 0;

/** Lets the next step back close what has just been opened. The answer is for when it closes in another way. */
export function addBackStep(close: () => void): () => void {
  // The other document was none, such as a file to save.
  isLeaving = false;
  open.push(close);
  adjust();
  return () => {
    if (open.includes(close)) open.splice(open.indexOf(close), 1);
    setTimeout(adjust, QUIET_MS);
  };
}

/** Goes to another page. The way back from there leads to this one, not over what was open on it. */
export async function leavePage(go: () => void): Promise<void> {
  if (isLeaving || (!move && stepsHere() === 0)) return go();
  while (move || stepsHere() > 0) await (move ?? goBack(stepsHere()));
  go();
  // What stays open on the next page can be closed there too.
  setTimeout(adjust, QUIET_MS);
}

/** A way over pages takes its time. Whoever asks for another page meanwhile gets it at the end of that. */
export function travel(go: () => void): void {
  move = new Promise<void>((resolve) => {
    // After the routers, which hear of it as well.
    window.addEventListener('popstate', () => setTimeout(resolve), { once: true, capture: true });
    setTimeout(resolve, LONGEST_MOVE_MS);
    go();
  }).then(() => {
    move = undefined;
  });
}

/** Somebody is led elsewhere from outside: nothing of this page is to stand above the next. */
export function closeAll(): void {
  for (const close of open.splice(0).reverse()) close();
}

/** Whether the way back leads to a page of the app: the routers number the entries that they add. */
export const hasPageBefore = (): boolean => window.history.state?.idx > 0;
