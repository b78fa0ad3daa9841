/** Focuses the current page, past the bars around it. */
export function focusPage() {
  // Pages that are suspended stay in the document, but hidden.
  const page = [...document.querySelectorAll('main')].find((main) => main.offsetParent);
  page?.setAttribute('tabindex', '-1');
  page?.focus({ preventScroll: true });
}
