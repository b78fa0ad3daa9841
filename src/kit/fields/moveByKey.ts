import type { KeyboardEvent } from 'react';
import { plainText } from '@/lib/plainText';

/** Pause after which typing starts a new search, in ms. */
const WORD_GAP = 700;
let word = '';
let lastLetterAt = 0;

const plain = (text: string | null): string => plainText(text ?? '').trim();

/** Finds the next option that starts with the typed text. Repeating one letter cycles through its options. */
function optionTyped(event: KeyboardEvent, options: HTMLElement[], from: number): HTMLElement | undefined {
  if (event.key.length !== 1 || event.ctrlKey || event.metaKey || event.altKey) return undefined;
  const isNewWord = event.timeStamp - lastLetterAt > WORD_GAP;
  if (event.key === ' ' && (isNewWord || !word)) return undefined;
  lastLetterAt = event.timeStamp;
  word = (isNewWord ? '' : word) + event.key;
  const isOneLetter = [...word].every((letter) => letter === word[0]);
  const start = isOneLetter ? from + 1 : from;
  const beginning = plain(isOneLetter ? (word[0] ?? '') : word);
  return [...options.slice(start), ...options.slice(0, start)].find((option) =>
    plain(option.textContent).startsWith(beginning),
  );
}

/**
 * Moves the focus in a listbox by arrow keys, Page Up and Down, Home, End and typed text, as in a native
 * select.
 */
export function moveByKey(event: KeyboardEvent<HTMLElement>): void {
  const options = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="option"]:not(:disabled)')];
  const from = options.indexOf(document.activeElement as HTMLElement);
  const target =
    {
      ArrowDown: options[from + 1],
      ArrowUp: options[from - 1],
      PageDown: options[Math.min(from + 10, options.length - 1)],
      PageUp: options[Math.max(from - 10, 0)],
      Home: options[0],
      End: options.at(-1),
    }[event.key] ?? optionTyped(event, options, Math.max(from, 0));
  if (!target) return;
  event.preventDefault();
  target.focus();
}
