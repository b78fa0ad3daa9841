const edited = new Set<HTMLInputElement | HTMLTextAreaElement>();

document.addEventListener(
  'input',
  ({ target }) => {
    if (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) edited.add(target);
  },
  true,
);

/** Marks the container of an iframe with unsaved input. The page can't read an iframe's fields. */
export const UNSAVED_INPUT = 'data-typed';

export function hasUnsavedInput(): boolean {
  for (const field of edited) if (!field.isConnected) edited.delete(field);
  return (
    [...edited].some(({ value }) => value !== '') || document.querySelector(`[${UNSAVED_INPUT}]`) !== null
  );
}
