import { type KeyboardEvent, useEffect, useState } from 'react';
import { useDebouncedText } from '@/kit/hooks/useDebouncedText';
import type { SearchFieldProps } from '@/kit/page/topBar/SearchField';
import { useNetworkStore } from '../NetworkStore';
import { useSearch } from './useSearch';

interface TypedSearch {
  typed: string;
  /** The first text is still being typed, so there is no query yet. */
  isBeginning: boolean;
  field: SearchFieldProps;
}

/** State and props of the search page's own field. Only for `observer` components. */
export function useSearchField(): TypedSearch {
  const store = useNetworkStore();
  const { q, setParameters } = useSearch();
  // Autofocus only if the user started typing on another page. Otherwise the keyboard would cover the
  // results.
  const [initialText] = useState(() => store.typed);
  useEffect(() => store.set('typed', undefined), [store]);
  const { typed, type, flush } = useDebouncedText(q, (text) => setParameters({ q: text }), initialText);

  const submit = ({ key, currentTarget }: KeyboardEvent<HTMLInputElement>) => {
    if (key !== 'Enter') return;
    flush();
    // Closes the keyboard of phones, which covers the results.
    currentTarget.blur();
  };
  const field = {
    value: typed,
    ...(initialText !== undefined && { autoFocus: true }),
    onChange: ({ target }: { target: HTMLInputElement }) => type(target.value),
    onKeyDown: submit,
  };
  return { typed, isBeginning: !q && typed.trim() !== '', field };
}
