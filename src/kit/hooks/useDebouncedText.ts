import { useEffect, useEffectEvent, useState } from 'react';

/** Typing pause after which the text is saved. */
const PAUSE_MS = 800;

/**
 * Text of a field that is saved elsewhere, such as in a query parameter. Saving is debounced, as iPhones
 * refuse frequent changes of the address; `keepNow` saves immediately. When the saved text changes by other
 * means, it replaces the typed one. `initial` is for a text that was typed before the field was mounted.
 */
export function useDebouncedText(kept: string, keep: (text: string) => void, begun = kept) {
  const [typed, type] = useState(begun);
  // Last state in which the saved and the typed text matched.
  const [known, setKnown] = useState({ kept, own: kept });
  if (kept !== known.kept) {
    setKnown({ kept, own: kept });
    // Doesn't interrupt typing.
    if (typed === known.own) type(kept);
  }

  const keepNow = () => {
    if (typed === kept) return;
    setKnown({ kept, own: typed });
    keep(typed);
  };
  const pause = useEffectEvent(keepNow);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each letter starts the pause anew
  useEffect(() => {
    const timer = setTimeout(() => pause(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [typed]);

  return { typed, type, keepNow };
}
