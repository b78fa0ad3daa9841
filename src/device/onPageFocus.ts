/** Browsers fire several events when a tab becomes visible. */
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

// `document.hasFocus()` stays true while the focus is in an iframe of the page, such as that of a card field.
window.addEventListener('blur', () => {
  isElsewhere = !document.hasFocus();
});
window.addEventListener('focus', () => {
  if (isElsewhere) tell();
  isElsewhere = false;
});

/**
 * Calls `look` whenever the user returns to the page from another tab or window. Returns a function that
 * removes the listener.
 */
export function onPageFocus(look: () => void): () => void {
  listeners.add(look);
  return () => void listeners.delete(look);
}
