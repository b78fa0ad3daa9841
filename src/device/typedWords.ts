const edited = new Set<HTMLInputElement | HTMLTextAreaElement>();

document.addEventListener(
  'input',
  ({ target }) => {
    if (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) edited.add(target);
  },
  true,
);

/** Whether the page holds something that a person has written and would lose with it. */
export function hasTypedWords(): boolean {
  for (const field of edited) if (!field.isConnected) edited.delete(field);
  return [...edited].some(({ value }) => value !== '');
}
