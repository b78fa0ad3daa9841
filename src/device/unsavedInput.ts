const edited = new Set<HTMLInputElement | HTMLTextAreaElement>();

document.addEventListener(
  'input',
  ({ target }) => {
    if (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) edited.add(target);
  },
  true,
);

/** Given to a frame that has fields of its own, which the page can't read, while there is something in them. */
export const UNSAVED_INPUT = 'data-typed';

/** Whether the page holds something that a person has written and would lose with it. */
export function hasUnsavedInput(): boolean {
  for (const field of edited) if (!field.isConnected) edited.delete(field);
  return (
    [...edited].some(({ value }) => value !== '') || document.querySelector(`[${UNSAVED_INPUT}]`) !== null
  );
}
