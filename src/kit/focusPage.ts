/** Puts the focus on the page on screen, past the bars around it. */
export function focusPage() {
  // One that waits for a micro-frontend is hidden by then.
  const page = [...document.querySelectorAll('main')].find((main) => main.offsetParent);
  page?.setAttribute('tabindex', '-1');
  page?.focus({ preventScroll: true });
}
