/** A tab that comes into view says so several times. */
const ONCE_MS = 500;

const listeners = new Set<() => void>();
let toldAt = Number.NEGATIVE_INFINITY;
let isElsewhere = false;

function tell() {
  const isTold = performance.now() - toldAt < ONCE_MS;
  if (document.visibilityState === 'hidden' || isTold) return;
  toldAt = performance.now();
  for (const listener of listeners) listener();
}

document.addEventListener('visibilitychange', tell);

// The page keeps the focus while a frame in it has it, as those for cards do.
window.addEventListener('blur', () => {
  isElsewhere = !document.hasFocus();
});
window.addEventListener('focus', () => {
  if (isElsewhere) tell();
  isElsewhere = false;
});

/** Calls back whenever somebody looks at the page again: it comes into view, or its window to the front. Gives the way to stop. */
export function onPageFocus(look: () => void): () => void {
  listeners.add(look);
  return () => void listeners.delete(look);
}
