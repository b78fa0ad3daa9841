/** Takes whoever has tried to go on to the first field that is wrong. To be called once the fields are marked. */
export function showFirstError(form: HTMLElement | null) {
  const field = form?.querySelector<HTMLElement>('[aria-invalid="true"]');
  field?.focus({ preventScroll: true });
  field?.scrollIntoView?.({ behavior: 'smooth', block: 'center' });
}
