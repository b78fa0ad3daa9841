import { useEffect, useEffectEvent, useState } from 'react';

/** Who pauses that long has typed what they want. */
const PAUSE_MS = 800;

/**
 * A text that is typed here and kept elsewhere, such as in the address: iPhones refuse one that changes with every letter. It
 * gets there at a pause, or at once by `keepNow`. Another text that turns up there takes the place of what was typed. It can
 * begin with what was typed elsewhere.
 */
export function useDebouncedText(kept: string, keep: (text: string) => void, begun = kept) {
  const [typed, type] = useState(begun);
  // What both have agreed on last.
  const [known, setKnown] = useState({ kept, own: kept });
  if (kept !== known.kept) {
    setKnown({ kept, own: kept });
    // Who is typing meanwhile goes on.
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
