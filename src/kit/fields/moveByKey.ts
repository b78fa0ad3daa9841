import type { KeyboardEvent } from 'react';
import { plainText } from '@/lib/plainText';

const TYPING_PAUSE_MS = 700;
let typed = '';
let lastLetterAt = 0;

const normalise = (text: string | null): string => plainText(text ?? '').trim();

/** Finds the next option that starts with the typed text. Repeating one letter cycles through its options. */
function findTypedOption(
  event: KeyboardEvent,
  options: HTMLElement[],
  from: number,
): HTMLElement | undefined {
  if (event.key.length !== 1 || event.ctrlKey || event.metaKey || event.altKey) return undefined;
  const isNewSearch = event.timeStamp - lastLetterAt > TYPING_PAUSE_MS;
  if (event.key === ' ' && (isNewSearch || !typed)) return undefined;
  lastLetterAt = event.timeStamp;
  typed = (isNewSearch ? '' : typed) + event.key;
  const isOneLetter = [...typed].every((letter) => letter === typed[0]);
  const start = isOneLetter ? from + 1 : from;
  const prefix = normalise(isOneLetter ? (typed[0] ?? '') : typed);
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
  const from = options.indexOf(document.activeElement as HTMLElement);
  const target =
    {
      ArrowDown: options[from + 1],
      ArrowUp: options[from - 1],
      PageDown: options[Math.min(from + 10, options.length - 1)],
      PageUp: options[Math.max(from - 10, 0)],
      Home: options[0],
      End: options.at(-1),
    }[event.key] ?? findTypedOption(event, options, Math.max(from, 0));
  if (!target) return;
  event.preventDefault();
  target.focus();
}
