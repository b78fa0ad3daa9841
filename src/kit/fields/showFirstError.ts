/** Focuses the first invalid field and scrolls to it. Call it once the fields are marked as invalid. */
export function showFirstError(form: HTMLElement | null) {
  const field = form?.querySelector<HTMLElement>('[aria-invalid="true"]');
  field?.focus({ preventScroll: true });
  field?.scrollIntoView?.({ behavior: 'smooth', block: 'center' });
}
