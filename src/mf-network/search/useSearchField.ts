import { type KeyboardEvent, useEffect, useState } from 'react';
import { useDebouncedText } from '@/kit/hooks/useDebouncedText';
import type { SearchFieldProps } from '@/kit/page/topBar/SearchField';
import { useNetworkStore } from '../NetworkStore';
import { useSearch } from './useSearch';

interface TypedSearch {
  typed: string;
  /** The first words are still being typed: there is nothing to search for yet. */
  isBeginning: boolean;
  field: SearchFieldProps;
}

/** The search's own field: what it says, and what it needs. For observers. */
export function useSearchField(): TypedSearch {
  const store = useNetworkStore();
  const { q, setParameters } = useSearch();
  // Whoever has come here by typing goes on. Nobody else wants the keyboard over the results.
  const [begun] = useState(() => store.typed);
  useEffect(() => store.set('typed', undefined), [store]);
  const { typed, type, keepNow } = useDebouncedText(q, (text) => setParameters({ q: text }), begun);

  const submit = ({ key, currentTarget }: KeyboardEvent<HTMLInputElement>) => {
    if (key !== 'Enter') return;
    keepNow();
    // Phones take their keyboard off the results.
    currentTarget.blur();
  };
  const field = {
    value: typed,
    ...(begun !== undefined && { autoFocus: true }),
    onChange: ({ target }: { target: HTMLInputElement }) => type(target.value),
    onKeyDown: submit,
  };
  return { typed, isBeginning: !q && typed.trim() !== '', field };
}
