/** Whoever touches nothing for so long may look at something else, beside a page that stays in sight. */
const QUIET_MS = 30_000;

/** A tab that comes into view says so several times. */
const ONCE_MS = 500;

const listeners = new Set<() => void>();
let toldAt = Number.NEGATIVE_INFINITY;
let touchedAt = performance.now();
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

// After the press, so that nothing moves from under the finger.
for (const sign of ['pointerup', 'pointercancel', 'mousemove', 'wheel', 'keyup'])
  window.addEventListener(
    sign,
    () => {
      const isBack = performance.now() - touchedAt > QUIET_MS;
      touchedAt = performance.now();
      if (isBack) setTimeout(tell);
    },
    { capture: true, passive: true },
  );

/**
 * Calls back whenever somebody looks at the page again: it comes into view, its window to the front, or it is touched after a
 * while. Gives the way to stop.
 */
export function onReturn(look: () => void): () => void {
  listeners.add(look);
  return () => void listeners.delete(look);
}
