import type { KeyboardEvent } from 'react';

/** Moves the focus through the options of a list by arrows, Home, End and first letters, as in a select field. */
export function moveByKey(event: KeyboardEvent<HTMLElement>): void {
  const options = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="option"]')];
  const from = options.indexOf(document.activeElement as HTMLElement);
  const isLetter = event.key.length === 1 && event.key !== ' ' && !event.ctrlKey && !event.metaKey;
  const startsWithKey = (option: HTMLElement) =>
    isLetter && option.textContent?.toLowerCase().startsWith(event.key.toLowerCase());

  const target =
    {
      ArrowDown: options[from + 1],
      ArrowUp: options[from - 1],
      Home: options[0],
      End: options.at(-1),
    }[event.key] ?? [...options.slice(from + 1), ...options.slice(0, from + 1)].find(startsWithKey);
  if (!target) return;
  event.preventDefault();
  target.focus();
}
