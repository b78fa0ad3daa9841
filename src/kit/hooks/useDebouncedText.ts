import { useEffect, useEffectEvent, useState } from 'react';

const PAUSE_MS = 800;

/**
 * Text of a field that is also saved elsewhere, such as in a query parameter. Saves it after a pause in
 * typing, as iPhones refuse frequent changes of the URL; `flush` saves it immediately. If the saved text
 * is changed elsewhere, the field shows the new text. `initial` is text that was typed before the field was
 * mounted.
 */
export function useDebouncedText(saved: string, save: (text: string) => void, initial = saved) {
  const [typed, type] = useState(initial);
  // Last state in which the saved and the typed text matched.
  const [synced, setSynced] = useState({ saved, typed: saved });
  if (saved !== synced.saved) {
    setSynced({ saved, typed: saved });
    // Keeps text that the user has typed but that hasn't been saved yet.
    if (typed === synced.typed) type(saved);
  }

  const flush = () => {
    if (typed === saved) return;
    setSynced({ saved, typed });
    save(typed);
  };
  const pause = useEffectEvent(flush);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each keystroke restarts the timer
  useEffect(() => {
    const timer = setTimeout(() => pause(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [typed]);

  return { typed, type, flush };
}
