import { type KeyboardEvent, useEffect, useState } from 'react';
import { useTypedText } from '@/kit/hooks/useTypedText';
import type { SearchFieldProps } from '@/kit/page/topBar/SearchField';
import { useNetworkStore } from '../NetworkStore';
import { useSearch } from './useSearch';

/** The search's own field: what it says, and what it needs. For observers. */
export function useSearchField(): { typed: string; field: SearchFieldProps } {
  const store = useNetworkStore();
  const { q, setParameters } = useSearch();
  const { typed, type, settle } = useTypedText(q, (text) => setParameters({ q: text }));
  // Whoever has come here by typing goes on. Nobody else wants the keyboard over the results.
  const [autoFocus] = useState(() => store.isTyping);
  useEffect(() => store.set('isTyping', false), [store]);

  const submit = ({ key, currentTarget }: KeyboardEvent<HTMLInputElement>) => {
    if (key !== 'Enter') return;
    settle();
    // Phones take their keyboard off the results.
    currentTarget.blur();
  };
  const field = {
    value: typed,
    autoFocus,
    onFocus: undefined,
    onBlur: undefined,
    onChange: ({ target }: { target: HTMLInputElement }) => type(target.value),
    onKeyDown: submit,
  };
  return { typed, field };
}
