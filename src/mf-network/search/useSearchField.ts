import { useEffect, useEffectEvent, useState } from 'react';
import type { SearchFieldProps } from '@/kit/page/topBar/SearchField';
import { useNetworkStore } from '../NetworkStore';
import { useSearch } from './useSearch';

/** Who pauses that long has typed what they look for. iPhones refuse an address that changes with every letter. */
const PAUSE_MS = 800;

/** The search's own field: what it says, and what it needs. What is typed reaches the address at a pause, or by Enter. */
export function useSearchField(): { typed: string; field: SearchFieldProps } {
  const store = useNetworkStore();
  const { q, setParameters } = useSearch();
  const [typed, setTyped] = useState(q);
  // Whoever has come here by typing goes on. Nobody else wants the keyboard over the results.
  const [autoFocus] = useState(() => store.isTyping);
  useEffect(() => store.set('isTyping', false), [store]);

  // Another text in the address counts, unless it is the one that was typed here: there may be more by now.
  const [known, setKnown] = useState({ q, written: q });
  if (q !== known.q) {
    setKnown({ ...known, q });
    if (q !== known.written) setTyped(q);
  }
  const write = () => {
    if (typed === q) return;
    setKnown({ q, written: typed });
    setParameters({ q: typed });
  };
  const pause = useEffectEvent(write);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each letter starts the pause anew
  useEffect(() => {
    const timer = setTimeout(() => pause(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [typed]);

  return {
    typed,
    field: {
      value: typed,
      autoFocus,
      onFocus: undefined,
      onBlur: undefined,
      onChange: ({ target }) => setTyped(target.value),
      onKeyDown({ key, currentTarget }) {
        if (key !== 'Enter') return;
        write();
        // Phones take their keyboard off the results.
        currentTarget.blur();
      },
    },
  };
}
