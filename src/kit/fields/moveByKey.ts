import type { KeyboardEvent } from 'react';
import { normaliseForSearch } from '@/lib/normaliseForSearch';

const TYPING_PAUSE_MS = 700;
let typedText = '';
let lastLetterAt = 0;

const normalise = (text: string | null): string => normaliseForSearch(text ?? '').trim();

/** Finds the next option that starts with the typed text. Repeating one letter cycles through its options. */
function findTypedOption(
  event: KeyboardEvent,
  options: HTMLElement[],
  currentIndex: number,
): HTMLElement | undefined {
  if (event.key.length !== 1 || event.ctrlKey || event.metaKey || event.altKey) return undefined;
  // Not `event.timeStamp`, which is 0 on iPads.
  const now = performance.now();
  const isNewSearch = now - lastLetterAt > TYPING_PAUSE_MS;
  if (event.key === ' ' && (isNewSearch || !typedText)) return undefined;
  lastLetterAt = now;
  typedText = (isNewSearch ? '' : typedText) + event.key;
  const isOneLetter = [...typedText].every((letter) => letter === typedText[0]);
  const start = isOneLetter ? currentIndex + 1 : currentIndex;
  const prefix = normalise(isOneLetter ? (typedText[0] ?? '') : typedText);
  return [...options.slice(start), ...options.slice(0, start)].find((option) =>
    normalise(option.textContent).startsWith(prefix),
  );
}

/**
 * Moves the focus in a listbox by arrow keys, Page Up and Down, Home, End and typed text, as in a native
 * select.
 */
export function moveByKey(event: KeyboardEvent<HTMLElement>): void {
  const options = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="option"]:not(:disabled)')];
  const currentIndex = options.indexOf(document.activeElement as HTMLElement);
  const target =
    {
      ArrowDown: options[currentIndex + 1],
      ArrowUp: options[currentIndex - 1],
      PageDown: options[Math.min(currentIndex + 10, options.length - 1)],
      PageUp: options[Math.max(currentIndex - 10, 0)],
      Home: options[0],
      End: options.at(-1),
    }[event.key] ?? findTypedOption(event, options, Math.max(currentIndex, 0));
  if (!target) return;
  event.preventDefault();
  target.focus();
}
