import { useEffect, useEffectEvent, useState } from 'react';

const PAUSE_MS = 800;

/**
 * Text of a field that is saved elsewhere, such as in a query parameter. Saving is debounced, as iPhones
 * refuse frequent changes of the address; `flush` saves immediately. When the saved text changes by other
 * means, it replaces the typed one. `initial` is for a text that was typed before the field was mounted.
 */
export function useDebouncedText(saved: string, save: (text: string) => void, initial = saved) {
  const [typed, type] = useState(initial);
  // Last state in which the saved and the typed text matched.
  const [synced, setSynced] = useState({ saved, typed: saved });
  if (saved !== synced.saved) {
    setSynced({ saved, typed: saved });
    // Doesn't interrupt typing.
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
