const edited = new Set<HTMLInputElement | HTMLTextAreaElement>();

document.addEventListener(
  'input',
  ({ target }) => {
    if (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) edited.add(target);
  },
  true,
);

/** Marks an iframe whose fields contain input, because the page can't read the fields of an iframe. */
export const UNSAVED_INPUT = 'data-typed';

export function hasUnsavedInput(): boolean {
  for (const field of edited) if (!field.isConnected) edited.delete(field);
  return (
    [...edited].some(({ value }) => value !== '') || document.querySelector(`[${UNSAVED_INPUT}]`) !== null
  );
}
