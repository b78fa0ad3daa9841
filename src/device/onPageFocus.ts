/** Minimum time between two notifications. Browsers fire several events when a tab becomes visible. */
const MIN_INTERVAL_MS = 500;

const listeners = new Set<() => void>();
let notifiedAt = Number.NEGATIVE_INFINITY;
let hasLostFocus = false;

function notify() {
  const wasNotified = performance.now() - notifiedAt < MIN_INTERVAL_MS;
  if (document.visibilityState === 'hidden' || wasNotified) return;
  notifiedAt = performance.now();
  for (const listener of listeners) listener();
}

document.addEventListener('visibilitychange', notify);

// `document.hasFocus()` stays true while the focus is in an iframe of the page, such as that of a card field.
window.addEventListener('blur', () => {
  hasLostFocus = !document.hasFocus();
});
window.addEventListener('focus', () => {
  if (hasLostFocus) notify();
  hasLostFocus = false;
});

/**
 * Calls `listener` whenever the user returns to the page from another tab or window. Returns a function that
 * removes the listener.
 */
export function onPageFocus(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
